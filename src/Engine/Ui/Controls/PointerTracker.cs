using System.Numerics;
using Skyline.Engine.Core.Diagnostics;

namespace Skyline.Engine.Ui.Controls;

/// <summary>Hit-tests pointers and turns their movement and presses into control events.</summary>
internal sealed class PointerTracker(UiSystem ui)
{
    /// <summary>Drag threshold, as a fraction of the screen height.</summary>
    private const float DragDistance = 0.012f;

    private readonly List<Pointer> _pointers = [];

    public IReadOnlyList<Pointer> All => _pointers;

    public void Set(int id, Vector2 position, bool isDown)
    {
        var pointer = Find(id);
        if (pointer is null)
        {
            pointer = new Pointer(id) { Position = position };
            _pointers.Add(pointer);
        }

        // A press that ends within the same frame has to be seen as well.
        pointer.WasTapped |= pointer.IsNextDown && !isDown && !pointer.IsDown;
        pointer.NextPosition = position;
        pointer.IsNextDown = isDown;
        pointer.IsRemoved = false;
    }

    public void Remove(int id)
    {
        if (Find(id) is { } pointer)
        {
            pointer.IsNextDown = false;
            pointer.IsRemoved = true;
        }
    }

    public void Scroll(int id, Vector2 turns)
    {
        for (var control = Find(id)?.Hovered; control is not null; control = ParentControl(control))
        {
            if (control.CanBeUsed && control.OnScrolled(turns))
            {
                return;
            }
        }
    }

    public void Update()
    {
        for (var i = 0; i < _pointers.Count; i++)
        {
            UpdateSafely(_pointers[i]);
        }

        _pointers.RemoveAll(static p => p.IsRemoved);
    }

    public void RemoveControl(Control control)
    {
        foreach (var pointer in _pointers)
        {
            pointer.Hovered = pointer.Hovered == control ? null : pointer.Hovered;
            if (pointer.Held == control)
            {
                pointer.Held = null;
                pointer.IsDragging = false;
            }
        }
    }

    private Pointer? Find(int id)
    {
        foreach (var pointer in _pointers)
        {
            if (pointer.Id == id)
            {
                return pointer;
            }
        }

        return null;
    }

    /// <summary>An exception in a control's handler aborts only that call.</summary>
    private void UpdateSafely(Pointer pointer)
    {
        try
        {
            Update(pointer);
        }
        catch (Exception error)
        {
            Log.Error($"{pointer.Held?.ToString() ?? pointer.Hovered?.ToString() ?? "A window"}, by pointer {pointer.Id}", error);
        }
    }

    private void Update(Pointer pointer)
    {
        pointer.Delta = pointer.NextPosition - pointer.Position;
        pointer.Position = pointer.NextPosition;
        var element = pointer.IsRemoved && !pointer.IsDown ? null : ui.ElementAt(pointer.Position);
        pointer.IsOverUi = element is not null;
        MoveTo(pointer, element?.Object.GetInParents<Control>());
        if (pointer.Delta != Vector2.Zero || pointer.IsNextDown)
        {
            ui.HideFocus();
        }

        if (pointer.IsDown)
        {
            Drag(pointer);
        }

        var isDown = pointer.IsNextDown;
        if ((isDown || pointer.WasTapped) && !pointer.IsDown)
        {
            pointer.IsDown = true;
            Press(pointer);
        }

        if (!isDown && pointer.IsDown)
        {
            pointer.IsDown = false;
            Release(pointer);
        }

        pointer.WasTapped = false;
        if (pointer.IsRemoved)
        {
            MoveTo(pointer, null);
        }
    }

    private static void MoveTo(Pointer pointer, Control? control)
    {
        if (pointer.Hovered == control)
        {
            return;
        }

        var left = pointer.Hovered;
        pointer.Hovered = control;
        left?.Leave(pointer);
        control?.Enter(pointer);
    }

    private static void Press(Pointer pointer)
    {
        pointer.PressPosition = pointer.Position;
        var control = pointer.Hovered;
        if (control is { CanBeUsed: false })
        {
            // A list can be dragged by a greyed out button as well.
            control = FindDraggable(control);
        }

        pointer.Held = control;
        control?.Press(pointer);
    }

    private void Drag(Pointer pointer)
    {
        if (pointer.Held is not { } held)
        {
            return;
        }

        if (pointer.IsDragging)
        {
            held.OnDragged(pointer);
        }
        else if ((pointer.Position - pointer.PressPosition).Length() > ui.ScreenSize.Y * DragDistance)
        {
            BeginDrag(pointer, held);
        }
    }

    private static void BeginDrag(Pointer pointer, Control held)
    {
        if (FindDraggable(held) is not { } taker)
        {
            return;
        }

        pointer.IsDragging = true;
        if (taker != held)
        {
            pointer.Held = taker;
            held.Release(pointer, isClick: false);
            taker.Press(pointer);
        }

        taker.OnDragBegan(pointer);
        taker.OnDragged(pointer);
    }

    private static void Release(Pointer pointer)
    {
        if (pointer.Held is not { } held)
        {
            return;
        }

        var wasDragging = pointer.IsDragging;
        pointer.Held = null;
        pointer.IsDragging = false;
        if (wasDragging)
        {
            held.OnDragEnded(pointer);
        }

        held.Release(pointer, isClick: !wasDragging && pointer.Hovered == held);
    }

    private static Control? FindDraggable(Control? control)
    {
        while (control is not null && !(control.IsDraggable && control.CanBeUsed))
        {
            control = ParentControl(control);
        }

        return control;
    }

    private static Control? ParentControl(Control control) => control.Object.Parent?.GetInParents<Control>();
}
