namespace Skyline.Engine.Scenes;

/// <summary>
/// The components updated every frame or step. Safe against changes during iteration: a pass stops at its initial count and skips disabled
/// components.
/// </summary>
internal sealed class ComponentUpdateLists
{
    private readonly List<Component> _frame = [];
    private readonly List<Component> _lateFrame = [];
    private readonly List<Component> _afterCameras = [];
    private readonly List<Component> _step = [];
    private readonly List<Component> _unstarted = [];
    private bool _needsCompaction;

    public void Register(Component component, bool isStarted)
    {
        var wanted = CallbackTable.Of(component.GetType()) & ~component.RegisteredCallbacks;
        component.RegisteredCallbacks |= wanted;
        AddIf(_frame, Callbacks.Frame);
        AddIf(_lateFrame, Callbacks.LateFrame);
        AddIf(_afterCameras, Callbacks.AfterCameras);
        AddIf(_step, Callbacks.Step);
        if (!isStarted)
        {
            _unstarted.Add(component);
        }

        void AddIf(List<Component> list, Callbacks callback)
        {
            if ((wanted & callback) != 0)
            {
                list.Add(component);
            }
        }
    }

    /// <summary>A listed component was disabled; it stays in the lists until they are compacted.</summary>
    public void MarkForCompaction() => _needsCompaction = true;

    public void Invoke(Callbacks callback)
    {
        StartPending();
        var list = callback switch
        {
            Callbacks.Frame => _frame,
            Callbacks.LateFrame => _lateFrame,
            Callbacks.AfterCameras => _afterCameras,
            _ => _step,
        };

        var count = list.Count;
        for (var i = 0; i < count; i++)
        {
            list[i].InvokeUpdate(callback);
        }
    }

    /// <summary>Removes disabled components; must not be called during iteration.</summary>
    public void Compact()
    {
        if (_needsCompaction)
        {
            _needsCompaction = false;
            Compact(_frame, Callbacks.Frame);
            Compact(_lateFrame, Callbacks.LateFrame);
            Compact(_afterCameras, Callbacks.AfterCameras);
            Compact(_step, Callbacks.Step);
        }
    }

    private static void Compact(List<Component> list, Callbacks callback)
    {
        var kept = 0;
        for (var i = 0; i < list.Count; i++)
        {
            var component = list[i];
            if (component.IsRunning)
            {
                list[kept++] = component;
            }
            else
            {
                component.RegisteredCallbacks &= ~callback;
            }
        }

        list.RemoveRange(kept, list.Count - kept);
    }

    private void StartPending()
    {
        for (var i = 0; i < _unstarted.Count; i++)
        {
            _unstarted[i].EnsureStarted();
        }

        _unstarted.Clear();
    }
}
