using System.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Windows.Controls;
using Skyline.Engine.Windows.Elements;
using Skyline.Engine.Windows.Layout;

namespace Skyline.Engine.Windows;

/// <summary>
/// Makes a scene object an element of a window: a rectangle hung on its parent's by anchors. y runs up. The object's own
/// place, turn and scale act as well: what moves the object moves the element.
/// </summary>
public class Element : Component
{
    private Vector2 _anchorMin = new(0.5f);
    private Vector2 _anchorMax = new(0.5f);
    private Vector2 _pivot = new(0.5f);
    private Vector2 _anchoredPosition;
    private Vector2 _sizeDelta;
    private Vector2 _shift;

    private SceneObject? _seenParent;
    private int _seenIndex;
    private bool _hasNewParent;
    private bool _keepsPlace;
    private Vector3 _seenPosition;
    private Vector3 _seenScale;
    private Quaternion _seenRotation;

    /// <summary>Where the rectangle's lower left edges hang, in parts of the parent's rectangle.</summary>
    public Vector2 AnchorMin
    {
        get => _anchorMin;
        set => Set(ref _anchorMin, value);
    }

    /// <summary>Where the upper right edges hang; apart from <see cref="AnchorMin"/> the element grows with its parent.</summary>
    public Vector2 AnchorMax
    {
        get => _anchorMax;
        set => Set(ref _anchorMax, value);
    }

    /// <summary>The point that the element is placed, turned and scaled by, in parts of its own rectangle.</summary>
    public Vector2 Pivot
    {
        get => _pivot;
        set => Set(ref _pivot, value);
    }

    /// <summary>Where the pivot lies, seen from the anchors; in a layout group, from the place that the group gives.</summary>
    public Vector2 AnchoredPosition
    {
        get => _anchoredPosition;
        set => Set(ref _anchoredPosition, value);
    }

    /// <summary>Moves only the look, not the place that others are laid out by.</summary>
    public Vector2 Shift
    {
        get => _shift;
        set
        {
            if (_shift != value)
            {
                _shift = value;
                IsPaintStale = true;
            }
        }
    }

    /// <summary>
    /// How much larger the rectangle is than the one between its anchors; in a layout group, 0 asks for what the content needs.
    /// </summary>
    public Vector2 SizeDelta
    {
        get => _sizeDelta;
        set => Set(ref _sizeDelta, value);
    }

    /// <summary>The rectangle in the element's own space, its pivot at zero, as of the last layout.</summary>
    public Rect Rect { get; private set; }

    public Vector2 Size => Rect.Size;

    /// <summary>The canvas that shows the element; none while it is hidden or hangs below no canvas.</summary>
    public Canvas? Canvas { get; internal set; }

    /// <summary>Leads from the element's own space into that of its canvas's list.</summary>
    public Matrix3x2 ToList { get; internal set; }

    /// <summary>Whether the groups above let it take input.</summary>
    public bool IsInteractable { get; private set; } = true;

    internal Element? Above { get; set; }

    internal Element? FirstChild { get; set; }

    internal Element? NextSibling { get; set; }

    internal List<Graphic> Graphics { get; } = [];

    internal LayoutGroup? Group { get; private set; }

    internal LayoutHint? Hint { get; private set; }

    internal bool IsLayoutStale { get; set; } = true;

    internal bool IsPaintStale { get; set; } = true;

    /// <summary>What is left to see of the element, in the list's space.</summary>
    internal Rect? Clip { get; private set; }

    internal float Opacity { get; private set; } = 1f;

    internal bool TakesPointers { get; private set; } = true;

    /// <summary>How wide and high the content wants to be.</summary>
    internal Vector2 Preferred { get; private set; }

    private ElementGroup? Look { get; set; }

    private ClipArea? Cut { get; set; }

    private ContentFitter? Fitter { get; set; }

    private Control? Control { get; set; }

    private bool IsPlacedByGroup => Above?.Group is not null && Hint is not { IsIgnored: true };

    /// <summary>Changes the width, whatever the anchors are.</summary>
    public void SetWidth(float width) => SizeDelta = SizeDelta with { X = width - ParentSize.X * (AnchorMax.X - AnchorMin.X) };

    /// <summary>Changes the height, whatever the anchors are.</summary>
    public void SetHeight(float height) => SizeDelta = SizeDelta with { Y = height - ParentSize.Y * (AnchorMax.Y - AnchorMin.Y) };

    /// <summary>
    /// Gives the element a size and a place near a spot of its parent: 0 is left or bottom, 1 right or top. The distances count inward.
    /// </summary>
    public Element Pin(Vector2 spot, float x, float y, float width, float height)
    {
        AnchorMin = AnchorMax = Pivot = spot;
        AnchoredPosition = new Vector2(spot.X > 0.5f ? -x : x, spot.Y > 0.5f ? -y : y);
        SizeDelta = new Vector2(width, height);
        return this;
    }

    /// <summary>Fills the parent but for some margins.</summary>
    public Element Fill(Margins margins = default)
    {
        (AnchorMin, AnchorMax, Pivot) = (Vector2.Zero, Vector2.One, new Vector2(0.5f));
        AnchoredPosition = new Vector2(margins.Left - margins.Right, margins.Bottom - margins.Top) / 2f;
        SizeDelta = new Vector2(-margins.Horizontal, -margins.Vertical);
        return this;
    }

    /// <summary>Brings all rectangles of the canvas up to date within this call.</summary>
    public void LayoutNow() => FindCanvas()?.LayOut();

    /// <summary>The place of a point of this element on the screen, in pixels from its lower left corner.</summary>
    public Vector2 ToScreen(Vector2 point) => Canvas is { } canvas ? canvas.ListToScreen(Vector2.Transform(point, ToList)) : default;

    /// <summary>The point of this element that lies at a place of the screen.</summary>
    public Vector2 FromScreen(Vector2 place) =>
        Canvas is { } canvas && Matrix3x2.Invert(ToList, out var back) ? Vector2.Transform(canvas.ScreenToList(place), back) : default;

    internal void Touch(bool changesLayout)
    {
        IsPaintStale = true;
        IsLayoutStale |= changesLayout;
    }

    /// <summary>Looks up the parts that take part in layout and painting; done when any of them came or went.</summary>
    internal void FindParts()
    {
        Graphics.Clear();
        (Group, Hint, Look, Cut, Fitter, Control) = (null, null, null, null, null, null);
        foreach (var component in Object.Components)
        {
            if (component is not ElementPart { IsRunning: true })
            {
                continue;
            }

            switch (component)
            {
                case Graphic graphic:
                    Graphics.Add(graphic);
                    break;
                case LayoutGroup group:
                    Group = group;
                    break;
                case LayoutHint hint:
                    Hint = hint;
                    break;
                case ElementGroup look:
                    Look = look;
                    break;
                case ClipArea cut:
                    Cut = cut;
                    break;
                case ContentFitter fitter:
                    Fitter = fitter;
                    break;
                case Control control:
                    Control = control;
                    break;
            }
        }
    }

    internal void Remember(int index)
    {
        _hasNewParent = _seenParent is not null && _seenParent != Object.Parent;
        _seenParent = Object.Parent;
        _seenIndex = index;
    }

    /// <summary>True while the object hangs where it hung when the canvas last looked through its tree.</summary>
    internal bool IsWhereItWas => Object.Parent == _seenParent
        && (_seenParent is null || (_seenIndex < _seenParent.Children.Count && _seenParent.Children[_seenIndex] == Object));

    /// <summary>Finds out whether the object itself was moved, turned or scaled, and follows it.</summary>
    internal void FollowObject()
    {
        var place = Object;
        if (place.LocalPosition != _seenPosition)
        {
            var moved = place.LocalPosition - _seenPosition;
            _seenPosition = place.LocalPosition;
            _anchoredPosition += new Vector2(moved.X, moved.Y);
            // Below another parent the anchors lie elsewhere: only the next layout can say how far away from them this is.
            _keepsPlace = _hasNewParent;
            Touch(changesLayout: true);
        }

        _hasNewParent = false;

        if (place.LocalScale != _seenScale || place.LocalRotation != _seenRotation)
        {
            (_seenScale, _seenRotation) = (place.LocalScale, place.LocalRotation);
            IsPaintStale = true;
        }
    }

    /// <summary>Asks the content how much room it wants along an axis; its children were asked before.</summary>
    internal void Measure(int axis)
    {
        var wanted = Group?.Measure(this, axis) ?? 0f;
        foreach (var graphic in Graphics)
        {
            wanted = MathF.Max(wanted, axis == 0 ? graphic.PreferredWidth : graphic.PreferredHeight(Rect.Width));
        }

        Preferred = Preferred.With(axis, wanted);
    }

    /// <summary>What a layout group above has to plan for.</summary>
    internal float Wanted(int axis) =>
        Hint?.Preferred[axis] is > 0f and var hinted ? hinted
        : _sizeDelta[axis] > 0f && Fitter?.Fits(axis) != true ? _sizeDelta[axis]
        : Preferred[axis];

    /// <summary>How much of a lack of room the element takes on: that of a text that can be written smaller.</summary>
    internal float Shrinkable(int axis)
    {
        foreach (var graphic in Graphics)
        {
            if (graphic.CanShrink)
            {
                return Wanted(axis);
            }
        }

        return 0f;
    }

    /// <summary>Finds the place along an axis from the anchors, unless a group above has given one, then places the children.</summary>
    internal void Arrange(int axis)
    {
        if (!IsPlacedByGroup && Above is { } parent)
        {
            float low = _anchorMin[axis], span = _anchorMax[axis] - low, room = parent.Rect.Size[axis];
            var size = Fitter?.Fits(axis) == true ? Preferred[axis] : span * room + _sizeDelta[axis];
            var pivot = parent.Rect.Min[axis] + (low + span * _pivot[axis]) * room;
            PutAt(axis, pivot - size * _pivot[axis], size);
        }

        Group?.Arrange(this, axis);
    }

    /// <summary>Gives the element its place along an axis, in the parent's space.</summary>
    internal void PutAt(int axis, float low, float size)
    {
        size = MathF.Max(size, 0f);
        var anchor = low + size * _pivot[axis];
        if (_keepsPlace)
        {
            _anchoredPosition = _anchoredPosition.With(axis, _seenPosition[axis] - anchor);
            _keepsPlace = axis == 0;
        }

        var pivot = anchor + _anchoredPosition[axis];
        Rect = axis == 0
            ? Rect with { X = -size * _pivot.X, Width = size }
            : Rect with { Y = -size * _pivot.Y, Height = size };
        _seenPosition = axis == 0 ? _seenPosition with { X = pivot } : _seenPosition with { Y = pivot };
    }

    internal void SetRootRect(Vector2 size, Vector3 position)
    {
        Rect = new Rect(-size.X * _pivot.X, -size.Y * _pivot.Y, size.X, size.Y);
        _seenPosition = position;
    }

    /// <summary>Tells the object where the layout has put it.</summary>
    internal void MoveObject()
    {
        if (Object.LocalPosition != _seenPosition)
        {
            Object.LocalPosition = _seenPosition;
        }
    }

    /// <summary>Finds where and how the element shows, from its parent, which was asked before.</summary>
    internal void Resolve(in Matrix3x2 parentToList)
    {
        ToList = Above is null ? parentToList : LocalMatrix() * parentToList;
        var isFree = Look is { IgnoresParents: true };
        Opacity = (isFree ? 1f : Above?.Opacity ?? 1f) * (Look?.Opacity ?? 1f);
        var isInteractable = (isFree || Above is not { IsInteractable: false }) && Look is not { IsInteractable: false };
        if (isInteractable != IsInteractable)
        {
            IsInteractable = isInteractable;
            Control?.ShowState();
        }

        TakesPointers = (isFree || Above is not { TakesPointers: false }) && Look is not { BlocksInput: false };
        Clip = Above?.Clip;
        if (Cut is not null)
        {
            var own = Rect.Transformed(ToList);
            Clip = Clip?.Intersect(own) ?? own;
        }
    }

    /// <summary>Whether a pointer at a point of the list meets the element.</summary>
    internal bool IsHit(Vector2 point)
    {
        if (!TakesPointers || Opacity <= 0f || Clip?.Contains(point) == false)
        {
            return false;
        }

        foreach (var graphic in Graphics)
        {
            if (graphic.IsTarget)
            {
                return Matrix3x2.Invert(ToList, out var back) && Rect.Contains(Vector2.Transform(point, back));
            }
        }

        return false;
    }

    protected internal Canvas? FindCanvas() => Canvas ?? Object.GetAbove<Canvas>();

    protected override void OnEnabled() => FindCanvas()?.ForgetTree();

    protected override void OnDisabled()
    {
        Canvas?.ForgetTree();
        Canvas = null;
    }

    protected void Set<T>(ref T field, T value)
    {
        if (!EqualityComparer<T>.Default.Equals(field, value))
        {
            field = value;
            Touch(changesLayout: true);
        }
    }

    private Vector2 ParentSize => Above?.Size ?? Object.Parent?.Get<Element>()?.Size ?? default;

    private Matrix3x2 LocalMatrix()
    {
        var scale = _seenScale;
        var turn = _seenRotation;
        var place = new Vector2(_seenPosition.X, _seenPosition.Y) + _shift;
        if (turn.IsIdentity)
        {
            return new Matrix3x2(scale.X, 0f, 0f, scale.Y, place.X, place.Y);
        }

        // Seen from the front: a turn about another axis than z makes the element narrower.
        Vector3 right = Vector3.Transform(Vector3.UnitX, turn) * scale.X, up = Vector3.Transform(Vector3.UnitY, turn) * scale.Y;
        return new Matrix3x2(right.X, right.Y, up.X, up.Y, place.X, place.Y);
    }
}
