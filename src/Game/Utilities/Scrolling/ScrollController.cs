using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Input;

namespace Skyline.Utilities.Scrolling;

/// <summary>A snapping list that polls the pointer, so a drag may begin anywhere on the screen. It never coasts.</summary>
public sealed class ScrollController : TriggerScrollController
{
    private Vector2? _lastPointer;

    protected override bool IsDraggable => false;

    protected override void OnStep()
    {
        if (Active)
        {
            PollPointer();
        }

        base.OnStep();
    }

    protected override void Settle() => LerpToElement(SelectedElementId);

    private void PollPointer()
    {
        Vector2? pointer = Runtime.Input.IsDown(MouseButton.Left) ? Runtime.Input.Pointer : null;
        switch (_lastPointer, pointer)
        {
            case (null, not null):
                BeginDrag();
                break;
            case ({ } from, { } to):
                Drag(from, to);
                break;
            case (not null, null):
                EndDrag();
                break;
        }

        _lastPointer = pointer;
    }
}
