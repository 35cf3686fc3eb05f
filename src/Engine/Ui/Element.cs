using System.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Engine.Ui.Layout;

namespace Skyline.Engine.Ui;

/// <summary>
/// Makes a scene object a UI element: a rectangle anchored to its parent's, y up. The object's position, rotation and scale apply as well.
/// </summary>
public class Element : Component
{
    /// <summary>Or else, while a control grows or shrinks, rounding errors drop and take up a pointer on its very edge in turn.</summary>
    private const float EdgeTolerance = 0.01f;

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

    /// <summary>Lower left anchor, as a fraction of the parent's rectangle.</summary>
    public Vector2 AnchorMin
    {
        get => _anchorMin;
        set => Set(ref _anchorMin, value);
    }

    /// <summary>Upper right anchor; if it differs from <see cref="AnchorMin"/> the element stretches with its parent.</summary>
    public Vector2 AnchorMax
    {
        get => _anchorMax;
        set => Set(ref _anchorMax, value);
    }

    /// <summary>Origin for position, rotation and scale, as a fraction of the element's rectangle.</summary>
    public Vector2 Pivot
    {
        get => _pivot;
        set => Set(ref _pivot, value);
    }

    /// <summary>Pivot position relative to the anchors, or to the slot that a layout group assigns.</summary>
    public Vector2 AnchoredPosition
    {
        get => _anchoredPosition;
        set => Set(ref _anchoredPosition, value);
    }

    /// <summary>Visual offset that does not affect layout.</summary>
    public Vector2 Shift
    {
        get => _shift;
        set
        {
            if (_shift != value)
            {
                _shift = value;
                IsPaintDirty = true;
            }
        }
    }

    /// <summary>Size relative to the anchored rectangle; in a layout group, 0 means the preferred size.</summary>
    public Vector2 SizeDelta
    {
        get => _sizeDelta;
        set => Set(ref _sizeDelta, value);
    }

    /// <summary>The rectangle in the element's own space, its pivot at zero, as of the last layout.</summary>
    public Rect Rect { get; private set; }

    public Vector2 Size => Rect.Size;

    /// <summary>The owning canvas; null while hidden or outside any canvas.</summary>
    public Canvas? Canvas { get; internal set; }

    /// <summary>Transforms local space to the canvas's draw list space.</summary>
    public Matrix3x2 LocalToDrawList { get; internal set; }

    /// <summary>Includes that of the groups around it.</summary>
    public float Opacity { get; private set; } = 1f;

    /// <summary>Whether its parent groups allow input.</summary>
    public bool IsInteractable { get; private set; } = true;

    internal Element? Parent { get; set; }

    internal Element? FirstChild { get; set; }

    internal Element? NextSibling { get; set; }

    internal List<Graphic> Graphics { get; } = [];

    internal LayoutGroup? Group { get; private set; }

    internal LayoutHint? Hint { get; private set; }

    internal bool IsLayoutDirty { get; set; } = true;

    internal bool IsPaintDirty { get; set; } = true;

    /// <summary>The clip rectangle in draw list space.</summary>
    internal Rect? Clip { get; private set; }

    internal bool ReceivesPointers { get; private set; } = true;

    /// <summary>The content's preferred size.</summary>
    internal Vector2 PreferredSize { get; private set; }

    private ElementGroup? OpacityGroup { get; set; }

    private ClipMask? Cut { get; set; }

    private ContentFitter? Fitter { get; set; }

    private Control? Control { get; set; }

    private ControlAppearance? Appearance { get; set; }

    private bool IsPlacedByGroup => Parent?.Group is not null && Hint is not { IsIgnored: true };

    /// <summary>Changes the width, whatever the anchors are.</summary>
    public void SetWidth(float width) => SizeDelta = SizeDelta with { X = width - ParentSize.X * (AnchorMax.X - AnchorMin.X) };

    /// <summary>Changes the height, whatever the anchors are.</summary>
    public void SetHeight(float height) => SizeDelta = SizeDelta with { Y = height - ParentSize.Y * (AnchorMax.Y - AnchorMin.Y) };

    /// <summary>
    /// Sizes the element and pins it to an anchor of its parent: 0 is left or bottom, 1 right or top. Offsets point inward.
    /// </summary>
    public Element Pin(Vector2 spot, float x, float y, float width, float height)
    {
        AnchorMin = AnchorMax = Pivot = spot;
        AnchoredPosition = new Vector2(spot.X > 0.5f ? -x : x, spot.Y > 0.5f ? -y : y);
        SizeDelta = new Vector2(width, height);
        return this;
    }

    /// <summary>Stretches over the parent, minus margins.</summary>
    public Element Fill(Margins margins = default)
    {
        AnchorMin = Vector2.Zero;
        AnchorMax = Vector2.One;
        Pivot = new Vector2(0.5f);
        AnchoredPosition = new Vector2(margins.Left - margins.Right, margins.Bottom - margins.Top) / 2f;
        SizeDelta = new Vector2(-margins.Horizontal, -margins.Vertical);
        return this;
    }

    /// <summary>Lays out the whole canvas immediately.</summary>
    public void LayoutNow() => FindCanvas()?.LayOut();

    /// <summary>Converts a local point to pixels from the screen's lower left corner.</summary>
    public Vector2 ToScreen(Vector2 point) =>
        Canvas is { } canvas ? canvas.ListToScreen(Vector2.Transform(point, LocalToDrawList)) : default;

    /// <summary>Converts a screen position to a local point.</summary>
    public Vector2 FromScreen(Vector2 position) =>
        Canvas is { } canvas && Matrix3x2.Invert(LocalToDrawList, out var back)
            ? Vector2.Transform(canvas.ScreenToList(position), back)
            : default;

    internal void Invalidate(bool changesLayout)
    {
        IsPaintDirty = true;
        IsLayoutDirty |= changesLayout;
    }

    /// <summary>Caches the layout and graphic components; called when one is added or removed.</summary>
    internal void CacheComponents()
    {
        Graphics.Clear();
        Group = null;
        Hint = null;
        OpacityGroup = null;
        Cut = null;
        Fitter = null;
        Control = null;
        Appearance = null;
        for (var i = 0; i < Object.Components.Count; i++)
        {
            var component = Object.Components[i];
            if (component is not UiComponent { IsRunning: true })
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
                case ElementGroup opacityGroup:
                    OpacityGroup = opacityGroup;
                    break;
                case ClipMask cut:
                    Cut = cut;
                    break;
                case ContentFitter fitter:
                    Fitter = fitter;
                    break;
                case Control control:
                    Control = control;
                    break;
                case ControlAppearance appearance:
                    Appearance = appearance;
                    break;
            }
        }
    }

    internal void RecordHierarchyPosition(int index)
    {
        _hasNewParent = _seenParent is not null && _seenParent != Object.Parent;
        _seenParent = Object.Parent;
        _seenIndex = index;
    }

    /// <summary>True if the object has not been reparented or reordered since the canvas last rebuilt its element list.</summary>
    internal bool IsHierarchyUnchanged => Object.Parent == _seenParent
        && (_seenParent is null || (_seenIndex < _seenParent.Children.Count && _seenParent.Children[_seenIndex] == Object));

    /// <summary>Picks up changes made directly to the object's transform.</summary>
    internal void SyncFromTransform()
    {
        var owner = Object;
        if (owner.LocalPosition != _seenPosition)
        {
            var moved = owner.LocalPosition - _seenPosition;
            _seenPosition = owner.LocalPosition;
            _anchoredPosition += new Vector2(moved.X, moved.Y);
            // After reparenting, only the next layout can compute the offset from the new anchors.
            _keepsPlace = _hasNewParent;
            Invalidate(changesLayout: true);
        }

        _hasNewParent = false;

        if (owner.LocalScale != _seenScale || owner.LocalRotation != _seenRotation)
        {
            _seenScale = owner.LocalScale;
            _seenRotation = owner.LocalRotation;
            IsPaintDirty = true;
        }
    }

    /// <summary>Computes the preferred size along an axis; children are measured first.</summary>
    internal void Measure(int axis)
    {
        var wanted = Group?.Measure(this, axis) ?? 0f;
        foreach (var graphic in Graphics)
        {
            wanted = MathF.Max(wanted, axis == 0 ? graphic.PreferredWidth : graphic.PreferredHeight(Rect.Width));
        }

        PreferredSize = PreferredSize.With(axis, wanted);
    }

    /// <summary>The size that a parent layout group should reserve.</summary>
    internal float DesiredSize(int axis) =>
        Hint?.Preferred[axis] is > 0f and var hinted ? hinted
        : _sizeDelta[axis] > 0f && Fitter?.Fits(axis) != true ? _sizeDelta[axis]
        : PreferredSize[axis];

    /// <summary>How much the element can shrink when space is short: only shrink-to-fit text can.</summary>
    internal float Shrinkable(int axis)
    {
        foreach (var graphic in Graphics)
        {
            if (graphic.CanShrink)
            {
                return DesiredSize(axis);
            }
        }

        return 0f;
    }

    /// <summary>Positions the element along an axis from its anchors, unless a layout group did, then arranges the children.</summary>
    internal void Arrange(int axis)
    {
        if (!IsPlacedByGroup && Parent is { } parent)
        {
            float low = _anchorMin[axis], span = _anchorMax[axis] - low, room = parent.Rect.Size[axis];
            var size = Fitter?.Fits(axis) == true ? PreferredSize[axis] : span * room + _sizeDelta[axis];
            var pivot = parent.Rect.Min[axis] + (low + span * _pivot[axis]) * room;
            SetExtent(axis, pivot - size * _pivot[axis], size);
        }

        Group?.Arrange(this, axis);
    }

    /// <summary>Sets position and size along an axis, in the parent's space.</summary>
    internal void SetExtent(int axis, float low, float size)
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

    /// <summary>Writes the layout result to the object's transform.</summary>
    internal void SyncToTransform()
    {
        if (Object.LocalPosition != _seenPosition)
        {
            Object.LocalPosition = _seenPosition;
        }
    }

    /// <summary>Computes transform, clip and opacity from the parent, which is resolved first.</summary>
    internal void Resolve(in Matrix3x2 parentToList)
    {
        LocalToDrawList = Parent is null ? parentToList : LocalMatrix() * parentToList;
        var isFree = OpacityGroup is { IgnoresParents: true };
        Opacity = (isFree ? 1f : Parent?.Opacity ?? 1f) * (OpacityGroup?.Opacity ?? 1f);
        var isInteractable = (isFree || Parent is not { IsInteractable: false }) && OpacityGroup is not { IsInteractable: false };
        if (isInteractable != IsInteractable)
        {
            IsInteractable = isInteractable;
            Control?.RefreshState();
        }

        ReceivesPointers = (isFree || Parent is not { ReceivesPointers: false }) && OpacityGroup is not { BlocksInput: false };
        Clip = Parent?.Clip;
        if (Cut is not null)
        {
            var own = Rect.Transformed(LocalToDrawList);
            Clip = Clip?.Intersect(own) ?? own;
        }
    }

    /// <summary>Hit-tests a point in draw list space.</summary>
    internal bool IsHit(Vector2 point)
    {
        if (!ReceivesPointers || Opacity <= 0f || Clip?.Contains(point) == false)
        {
            return false;
        }

        foreach (var graphic in Graphics)
        {
            if (graphic.IsHitTestable)
            {
                if (!Matrix3x2.Invert(LocalToDrawList, out var back))
                {
                    return false;
                }

                var place = Vector2.Transform(point, back);
                return Rect.Inflated(EdgeTolerance).Contains(Appearance?.ToPlaceAtRest(place) ?? place);
            }
        }

        return false;
    }

    protected internal Canvas? FindCanvas() => Canvas ?? Object.GetInParents<Canvas>();

    protected override void OnEnabled() => FindCanvas()?.InvalidateHierarchy();

    protected override void OnDisabled()
    {
        Canvas?.InvalidateHierarchy();
        Canvas = null;
    }

    protected void Set<T>(ref T field, T value)
    {
        if (!EqualityComparer<T>.Default.Equals(field, value))
        {
            field = value;
            Invalidate(changesLayout: true);
        }
    }

    private Vector2 ParentSize => Parent?.Size ?? Object.Parent?.Get<Element>()?.Size ?? default;

    private Matrix3x2 LocalMatrix()
    {
        var scale = _seenScale;
        var rotation = _seenRotation;
        var position = new Vector2(_seenPosition.X, _seenPosition.Y) + _shift;
        if (rotation.IsIdentity)
        {
            return new Matrix3x2(scale.X, 0f, 0f, scale.Y, position.X, position.Y);
        }

        // Orthographic projection: rotation about x or y foreshortens the element.
        Vector3 right = Vector3.Transform(Vector3.UnitX, rotation) * scale.X, up = Vector3.Transform(Vector3.UnitY, rotation) * scale.Y;
        return new Matrix3x2(right.X, right.Y, up.X, up.Y, position.X, position.Y);
    }
}
