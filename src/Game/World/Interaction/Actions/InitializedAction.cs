using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Tasks;
using Skyline.Units;

namespace Skyline.World.Interaction.Actions;

/// <summary>The base of steps that take services from the container, once.</summary>
public abstract class InitializedAction : IInteractionAction
{
    private bool _isInitialized;

    protected static TaskPump Tasks => Runtime.Current.Tasks;

    public void Initialize(Container container)
    {
        if (!_isInitialized)
        {
            OnInitialize(container);
            _isInitialized = true;
        }
    }

    public void Initialize(Container container, IUnit unit)
    {
        InitializeUnit(unit);
        Initialize(container);
    }

    public abstract Task Invoke(CancellationToken token);

    /// <summary>A wait that cancelling does not cut short, so that the steps which give control back still follow.</summary>
    protected static Task NextFrame() => Tasks.NextFrame(CancellationToken.None);

    protected virtual void InitializeUnit(IUnit unit)
    {
    }

    protected abstract void OnInitialize(Container container);
}
