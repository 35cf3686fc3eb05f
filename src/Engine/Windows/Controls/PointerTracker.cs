/*
 * Collects pointer input between updates and turns it into calls on controls. Set and Remove only
 * record the next state; Update then works through each pointer in turn: hover first, then
 * dragging, press and release. Over is the control under the pointer, while Held is the one that
 * took the press and keeps receiving calls until release, even when the pointer has left it.
 * Forget must drop a control from both.
 */
using System.Numerics;
using Skyline.Engine.Diagnostics;

namespace Skyline.Engine.Windows.Controls;

/// <summary>Hit-tests pointers and turns their movement and presses into control events.</summary>
internal sealed class PointerTracker(WindowSystem windows)
{
    /// <summary>Drag threshold, as a fraction of the screen height.</summary>
    private const float DragDistance = 0.012f;

    private readonly List<Pointer> _pointers = [];

    public IReadOnlyList<Pointer> All => _pointers;

    public void Set(int id, Vector2 place, bool isDown)
    {
        // A new pointer starts at its given place, so its first update sees no movement from zero.
        var pointer = Find(id);
        if (pointer is null)
        {
            pointer = new Pointer(id) { Place = place };
            _pointers.Add(pointer);
        }

        // A press that ends within the same frame has to be seen as well.
        pointer.WasTapped |= pointer.IsNextDown && !isDown && !pointer.IsDown;
        (pointer.NextPlace, pointer.IsNextDown, pointer.IsGone) = (place, isDown, false);
    }

    /// <summary>
    /// Only marks the entry: the next Update still has to release what is held and leave what is
    /// hovered before the list drops it.
    /// </summary>
    public void Remove(int id)
    {
        if (Find(id) is { } pointer)
        {
            (pointer.IsNextDown, pointer.IsGone) = (false, true);
        }
    }

    public void Scroll(int id, Vector2 turns)
    {
        // Starts from the control found by the last update and goes outward until one reports the
        // scroll as handled. A control that can't be used is passed over, but those around it
        // still get their turn.
        for (var control = Find(id)?.Over; control is not null; control = Outer(control))
        {
            if (control.CanBeUsed && control.OnScrolled(turns))
            {
                return;
            }
        }
    }

    public void Update()
    {
        // Counting by index lets a handler add a pointer meanwhile, which a foreach would answer
        // with an exception.
        for (var i = 0; i < _pointers.Count; i++)
        {
            Guard(_pointers[i]);
        }

        _pointers.RemoveAll(static p => p.IsGone);
    }

    /// <summary>
    /// Clears the references without calling Leave or Release on the control.
    /// </summary>
    public void Forget(Control control)
    {
        foreach (var pointer in _pointers)
        {
            pointer.Over = pointer.Over == control ? null : pointer.Over;
            if (pointer.Held == control)
            {
                (pointer.Held, pointer.IsDragging) = (null, false);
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
    private void Guard(Pointer pointer)
    {
        try
        {
            Update(pointer);
        }
        catch (Exception error)
        {
            Log.Error($"{pointer.Held?.ToString() ?? pointer.Over?.ToString() ?? "A window"}, by pointer {pointer.Id}", error);
        }
    }

    private void Update(Pointer pointer)
    {
        pointer.Moved = pointer.NextPlace - pointer.Place;
        pointer.Place = pointer.NextPlace;
        // A pointer that goes while pressed is still hit-tested, so that its release can count as
        // a click.
        var element = pointer.IsGone && !pointer.IsDown ? null : windows.ElementAt(pointer.Place);
        pointer.IsOverWindow = element is not null;
        MoveTo(pointer, element?.Object.GetAbove<Control>());
        if (pointer.Moved != Vector2.Zero || pointer.IsNextDown)
        {
            windows.HideFocus();
        }

        if (pointer.IsDown)
        {
            Drag(pointer);
        }

        var isDown = pointer.IsNextDown;
        // After a tap within one frame isDown is already false: WasTapped lets the press through
        // here, and the release follows below in the same call.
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
        if (pointer.IsGone)
        {
            MoveTo(pointer, null);
        }
    }

    private static void MoveTo(Pointer pointer, Control? control)
    {
        if (pointer.Over == control)
        {
            return;
        }

        // Over changes before the calls, so both handlers already see the new control.
        var left = pointer.Over;
        pointer.Over = control;
        left?.Leave(pointer);
        control?.Enter(pointer);
    }

    private static void Press(Pointer pointer)
    {
        pointer.PressPlace = pointer.Place;
        var control = pointer.Over;
        if (control is { CanBeUsed: false })
        {
            // A list can be dragged by a greyed out button as well.
            control = DragTaker(control);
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
            // Once begun, a drag goes on even if the pointer returns to within the threshold. On a
            // screen 1000 high it begins beyond 12.
            held.OnDragged(pointer);
        }
        else if ((pointer.Place - pointer.PressPlace).Length() > windows.ScreenSize.Y * DragDistance)
        {
            BeginDrag(pointer, held);
        }
    }

    private static void BeginDrag(Pointer pointer, Control held)
    {
        if (DragTaker(held) is not { } taker)
        {
            return;
        }

        pointer.IsDragging = true;
        // The drag may belong to a control further out, such as a list around a button. The button
        // is then released without a click, and the list is pressed in its stead before its drag
        // begins.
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

        // Kept in a local because the state is cleared before the handlers run.
        var wasDragging = pointer.IsDragging;
        (pointer.Held, pointer.IsDragging) = (null, false);
        if (wasDragging)
        {
            held.OnDragEnded(pointer);
        }

        // A click needs a press without a drag that ends over the same control.
        held.Release(pointer, isClick: !wasDragging && pointer.Over == held);
    }

    private static Control? DragTaker(Control? control)
    {
        // The control itself comes first, then those around it; null if none takes drags.
        while (control is not null && !(control.TakesDrags && control.CanBeUsed))
        {
            control = Outer(control);
        }

        return control;
    }

    private static Control? Outer(Control control) => control.Object.Parent?.GetAbove<Control>();
}
