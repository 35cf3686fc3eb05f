using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;

namespace Skyline.Utilities.Scrolling;

/// <summary>A list that is dragged, coasts, and settles with one element at its centre; the nearest one is selected.</summary>
public class TriggerScrollController : Control
{
    private readonly List<IElement> _elements = [];
    private ScrollState _state = ScrollState.Default;

    /// <summary>Raised when another element is selected.</summary>
    public event Action? SelectionChanged;

    private enum ScrollState
    {
        Move,
        Default,
        MoveToConcrete,
    }

    public required ScrollSettings Settings { get; init; }

    /// <summary>The centred child that moves and holds the elements.</summary>
    public required Element ScrollContainer { get; init; }

    public required ITemplate<IElement> ScrollElement { get; init; }

    /// <summary>An inactive list neither moves nor follows input.</summary>
    public bool Active { get; set; } = true;

    public int CountElements => _elements.Count;

    /// <summary>Coasting speed per step.</summary>
    public float Speed { get; private set; }

    /// <summary>How far the nearest element is from the centre.</summary>
    public float MinDistance => DistanceOf(GetSelectedIndex());

    /// <summary>Negative until the first selection.</summary>
    public int SelectedElementId
    {
        get;
        private set
        {
            if (field != value)
            {
                _elements.ElementAtOrDefault(field)?.UnSelect();
                field = value;
                _elements.ElementAtOrDefault(field)?.Select();
                SelectionChanged?.Invoke();
            }
        }
    } = int.MinValue;

    protected override bool IsDraggable => Active;

    /// <summary>Points from the first element to the last.</summary>
    private Vector2 Axis => Settings.Aligment == AligmentType.Horizontal ? Vector2.UnitX : -Vector2.UnitY;

    private float Position
    {
        get => Vector2.Dot(ScrollContainer.AnchoredPosition, Axis);
        set => ScrollContainer.AnchoredPosition = Axis * value;
    }

    public void InitScrollContainer(IReadOnlyList<object> data)
    {
        _elements.ForEach(static element => element.Object.Destroy());
        _elements.Clear();
        foreach (var (index, item) in data.Index())
        {
            var element = Runtime.Scenes.Instantiate(ScrollElement, parent: ScrollContainer.Object);
            element.Object.Require<Element>().AnchoredPosition = Axis * (Settings.ElementDistance * (index - (data.Count - 1) / 2f));
            element.Init(item);
            element.Clicked += () => MoveTo(index);
            _elements.Add(element);
        }

        _state = ScrollState.Default;
        Speed = 0f;
        Active = true;
        _elements.ElementAtOrDefault(SelectedElementId)?.Select();
    }

    /// <summary>Jumps to an element; to the first if there is no such.</summary>
    public void SetIndexAndPosition(int id)
    {
        SelectedElementId = id >= 0 && id < CountElements ? id : 0;
        Position = GetIndexPosition(SelectedElementId);
        _state = ScrollState.Default;
    }

    public void UpdateStates() => _elements.ForEach(static element => element.UpdateState());

    /// <summary>Where the container is along the list while this element is at the centre.</summary>
    public float GetIndexPosition(int id) => -Settings.ElementDistance * (id - (CountElements - 1) / 2f);

    /// <summary>Moves along the list, ever less the further it is pulled past an end.</summary>
    public void MoveScrollContainer(float length) =>
        Position += MinDistance > Settings.ElementDistance / 2f
            ? length * Math.Max(1f - MinDistance / Settings.ElementDistance, 0f)
            : length;

    protected override void OnDragBegan(Pointer pointer) => BeginDrag();

    protected override void OnDragEnded(Pointer pointer) => EndDrag();

    protected override void OnDragged(Pointer pointer) => Drag(pointer.Position - pointer.Delta, pointer.Position);

    protected void BeginDrag() => _state = ScrollState.Move;

    protected void EndDrag() => _state = ScrollState.Default;

    /// <summary>Follows the pointer between two screen positions.</summary>
    protected void Drag(Vector2 from, Vector2 to)
    {
        var moved = Element.FromScreen(to) - Element.FromScreen(from);
        var length = Vector2.Dot(moved, Axis) * Runtime.Clock.StepTime * Settings.SwipeSpeed;
        Speed = Settings.Inertia ? Math.Clamp(length, -Settings.InertiaLimit, Settings.InertiaLimit) : 0f;
        MoveScrollContainer(length);
    }

    protected override bool OnDirection(Vector2 direction)
    {
        var next = SelectedElementId + (int)MathF.Round(Vector2.Dot(direction, Axis));
        var isInList = Active && next != SelectedElementId && next >= 0 && next < CountElements;
        if (isInList)
        {
            MoveTo(next);
        }

        return isInList;
    }

    protected override void OnStep()
    {
        if (!Active || CountElements == 0)
        {
            return;
        }

        if (_state == ScrollState.MoveToConcrete)
        {
            LerpToElement(SelectedElementId);
            _state = DistanceOf(SelectedElementId) <= Settings.MinDistanceForMoveToElement ? ScrollState.Default : _state;
        }
        else
        {
            SelectedElementId = GetSelectedIndex();
            if (_state == ScrollState.Default)
            {
                Settle();
            }
        }

        for (var i = 0; i < CountElements; i++)
        {
            _elements[i].UpdateDistanceToCenter(DistanceOf(i) / Settings.ElementDistance);
        }
    }

    protected virtual void Settle()
    {
        if (Speed != 0f)
        {
            MoveByInertia();
        }
        else if (Settings.EnableCenterSelected || SelectedElementId == 0 || SelectedElementId == CountElements - 1)
        {
            LerpToElement(SelectedElementId);
        }
    }

    protected void LerpToElement(int id)
    {
        var (target, step) = (GetIndexPosition(id), Runtime.Clock.StepTime * Settings.ScrollSpeed);
        Position = Settings.Lerp ? float.Lerp(Position, target, Math.Min(step, 1f)) : Maths.MoveTowards(Position, target, step);
    }

    private void MoveTo(int id)
    {
        SelectedElementId = id;
        _state = ScrollState.MoveToConcrete;
        Speed = 0f;
    }

    private float DistanceOf(int id) => MathF.Abs(Position - GetIndexPosition(id));

    /// <summary>Of two equally near elements, the first.</summary>
    private int GetSelectedIndex() => Math.Clamp(
        (int)MathF.Ceiling((GetIndexPosition(0) - Position) / Settings.ElementDistance - 0.5f), 0, Math.Max(CountElements - 1, 0));

    private void MoveByInertia()
    {
        var isStopped = MinDistance >= Settings.ElementDistance * Settings.BorderStopper;
        Speed = isStopped ? 0f : Maths.MoveTowards(Speed, 0f, Settings.InertiaFactor);
        MoveScrollContainer(Speed);
    }
}
