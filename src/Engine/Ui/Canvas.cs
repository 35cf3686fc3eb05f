/*
 * Keeps a flat list of the running elements below one scene object, lays them out and paints them
 * into a draw list. Update is the per-frame path: LayOut fits the root, rebuilds the list when the
 * tree changed, and measures and arranges if an element is dirty. A full repaint follows if an
 * element needs painting or the atlas generation moved. Parents precede their descendants in the
 * list, and layout, painting and hit testing rely on that order.
 */
using System.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Batching;

namespace Skyline.Engine.Ui;

/// <summary>
/// The root of a UI tree. In screen space it fills the window and is scaled so that at least <see cref="ReferenceSize"/> fits; in world
/// space it has its own size and follows its object's transform.
/// </summary>
public sealed class Canvas : Element, IRenderedCanvas
{
    private readonly List<Element> _elements = [];
    private bool _isTreeStale = true;
    private bool _isInWorld;
    private int _order;
    /// <summary>
    /// The window size last fitted by FitScreen; the y flips and the root matrix use it too, so
    /// they agree with the current layout.
    /// </summary>
    private Vector2 _screen;
    private int _atlasGeneration;

    /// <summary>The area visible at every aspect ratio, in canvas units.</summary>
    public Vector2 ReferenceSize { get; set; } = new(1920f, 1080f);

    public bool IsInWorld
    {
        get => _isInWorld;
        set
        {
            Set(ref _isInWorld, value);
            Sort();
        }
    }

    /// <summary>Sort order: higher is drawn on top.</summary>
    public int Order
    {
        get => _order;
        set
        {
            _order = value;
            Sort();
        }
    }

    /// <summary>Pixels per canvas unit; in world space, the text resolution.</summary>
    public float PixelsPerUnit { get; set; } = 1f;

    public bool IsDepthTested { get; set; } = true;

    public int Layer => Object.Layer;

    public UiDrawList DrawList { get; } = new();

    public Matrix4x4 World => _isInWorld ? Object.WorldMatrix : Matrix4x4.Identity;

    /// <summary>As of the last paint.</summary>
    internal bool HidesWorld { get; private set; }

    internal IReadOnlyList<Element> Elements => _elements;

    /// <summary>
    /// Flips y within the screen height: with a height of 1080, 100 becomes 980. The same formula
    /// undoes itself, so ScreenToList is identical.
    /// </summary>
    internal Vector2 ListToScreen(Vector2 point) => point with { Y = _screen.Y - point.Y };

    internal Vector2 ScreenToList(Vector2 position) => position with { Y = _screen.Y - position.Y };

    /// <summary>The topmost hit-testable element at a screen position, as of the last paint.</summary>
    internal Element? ElementAt(Vector2 position)
    {
        var point = ScreenToList(position);
        // Runs backwards because later elements are painted over earlier ones, so the first hit is
        // the topmost.
        for (var i = _elements.Count - 1; i >= 0; i--)
        {
            if (_elements[i].IsHit(point))
            {
                return _elements[i];
            }
        }

        return null;
    }

    /// <summary>Schedules a rebuild of the element list before the next layout.</summary>
    internal void InvalidateHierarchy() => _isTreeStale = true;

    /// <summary>Updates all rectangles; nearly free when nothing changed.</summary>
    internal void LayOut()
    {
        if (!IsRunning)
        {
            return;
        }

        FitScreen();
        if (_isTreeStale || HasChangedTree())
        {
            FindElements();
        }

        // The loop has no early exit: each element must sync and have its flag cleared, even once
        // the layout is known to be stale.
        var isStale = false;
        foreach (var element in _elements)
        {
            if (element != this)
            {
                element.SyncFromTransform();
            }

            isStale |= element.IsLayoutDirty;
            element.IsLayoutDirty = false;
        }

        if (isStale)
        {
            // Axis 0 is finished for the whole tree before axis 1 starts, so vertical sizes can
            // depend on final horizontal ones.
            LayOut(axis: 0);
            LayOut(axis: 1);
            foreach (var element in _elements)
            {
                element.SyncToTransform();
            }

            // The canvas is itself the first list entry, so Update's loop finds this flag and
            // repaints.
            IsPaintDirty = true;
        }
    }

    /// <summary>Lays out and paints what changed since the last frame.</summary>
    internal void Update(UiPainter brush, TextureAtlas atlas)
    {
        LayOut();
        var isStale = _atlasGeneration != atlas.Generation;
        foreach (var element in _elements)
        {
            foreach (var graphic in element.Graphics)
            {
                graphic.PollChanges();
            }

            isStale |= element.IsPaintDirty;
            element.IsPaintDirty = false;
        }

        if (!isStale)
        {
            return;
        }

        PaintAll(brush);
        if (_atlasGeneration != atlas.Generation)
        {
            // The atlas was cleared, possibly mid-paint, which invalidates the regions already used.
            _atlasGeneration = atlas.Generation;
            // The generation is stored before this second paint, so a further clear during it
            // leaves a mismatch and the next Update paints again.
            PaintAll(brush);
        }
    }

    protected override void OnEnabled()
    {
        Canvas = this;
        InvalidateHierarchy();
        Runtime.Ui.Add(this);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        Runtime.Ui.Remove(this);

        // The list would keep discarded atlas pages alive; it is painted anew when the canvas returns.
        DrawList.Clear();
    }

    private void Sort()
    {
        // The properties can be set before the canvas is attached or running; there is nothing to
        // sort then.
        if (Object is not null && IsRunning)
        {
            Runtime.Ui.SortCanvases();
        }
    }

    private void FitScreen()
    {
        var screen = Runtime.Ui.ScreenSize;
        if (_isInWorld)
        {
            SetRootRect(SizeDelta, Object.LocalPosition);
            return;
        }

        if (screen == _screen)
        {
            return;
        }

        _screen = screen;
        // The smaller ratio makes the whole reference area fit. A 2560x1080 window with the
        // default reference gives min(1.33, 1) = 1, and the root becomes 2560x1080 units, wider
        // than the reference.
        PixelsPerUnit = MathF.Min(screen.X / ReferenceSize.X, screen.Y / ReferenceSize.Y);
        Object.LocalScale = new Vector3(PixelsPerUnit, PixelsPerUnit, 1f);
        Object.LocalPosition = new Vector3(screen * Pivot, 0f);
        SetRootRect(screen / PixelsPerUnit, Object.LocalPosition);
        Invalidate(changesLayout: true);
    }

    private bool HasChangedTree()
    {
        // Starts at 1 because entry 0 is the canvas, whose hierarchy position is never recorded.
        for (var i = 1; i < _elements.Count; i++)
        {
            if (!_elements[i].IsHierarchyUnchanged)
            {
                return true;
            }
        }

        return false;
    }

    private void FindElements()
    {
        // Cleared before the walk, so an invalidation raised during it survives until the next
        // layout.
        _isTreeStale = false;
        _elements.Clear();
        Include(this, null);
        Element? last = null;
        FindBelow(Object, this, ref last);
        Invalidate(changesLayout: true);
    }

    /// <summary>
    /// Walks depth first and links elements as children and siblings. The last reference carries
    /// the previous sibling across recursive calls, so elements found at different scene depths can
    /// join one chain.
    /// </summary>
    private void FindBelow(SceneObject parent, Element above, ref Element? last)
    {
        for (var i = 0; i < parent.Children.Count; i++)
        {
            var child = parent.Children[i];
            if (!child.IsActiveInScene)
            {
                continue;
            }

            if (child.Get<Element>() is not { IsRunning: true } element)
            {
                // An object without a running element is transparent to the tree: elements below
                // it become children of the element above. An inactive object, in contrast, drops
                // its whole subtree.
                FindBelow(child, above, ref last);
                continue;
            }

            Include(element, above);
            element.RecordHierarchyPosition(i);
            if (last is null)
            {
                above.FirstChild = element;
            }
            else
            {
                last.NextSibling = element;
            }

            last = element;
            Element? lastBelow = null;
            FindBelow(child, element, ref lastBelow);
        }
    }

    private void Include(Element element, Element? above)
    {
        element.Canvas = this;
        element.Parent = above;
        // Links from the previous build must go before FindBelow sets new ones, or removed
        // elements would stay reachable.
        element.FirstChild = element.NextSibling = null;
        element.CacheComponents();
        _elements.Add(element);
    }

    private void LayOut(int axis)
    {
        // Measuring runs from the end so children are done before their parents; arranging runs
        // forward so parents are placed before their children.
        for (var i = _elements.Count - 1; i >= 0; i--)
        {
            _elements[i].Measure(axis);
        }

        foreach (var element in _elements)
        {
            element.Arrange(axis);
        }
    }

    private void PaintAll(UiPainter brush)
    {
        // In screen space the root matrix already scales to pixels, so the brush gets a scale of
        // 1; in world space the matrix is the identity and the brush gets the resolution instead.
        brush.Begin(DrawList, _isInWorld ? PixelsPerUnit : 1f, isSnapped: !_isInWorld);
        brush.CanvasScale = PixelsPerUnit;
        HidesWorld = false;
        var root = RootMatrix();
        foreach (var element in _elements)
        {
            // Comes before the visibility test because children read their parent's matrix, even
            // when the parent itself draws nothing.
            element.Resolve(element.Parent?.LocalToDrawList ?? root);
            if (element.Opacity <= 0.002f || element.Graphics.Count == 0)
            {
                continue;
            }

            brush.Transform = element.LocalToDrawList;
            brush.Opacity = element.Opacity;
            brush.Clip = element.Clip;
            foreach (var graphic in element.Graphics)
            {
                graphic.Paint(brush, element.Rect);
                HidesWorld |= graphic.HidesWorld && element.Opacity >= 1f;
            }
        }
    }

    /// <summary>Screen-space draw lists are in pixels with y down.</summary>
    private Matrix3x2 RootMatrix() => _isInWorld
        ? Matrix3x2.Identity
        : new Matrix3x2(PixelsPerUnit, 0f, 0f, -PixelsPerUnit, _screen.X * Pivot.X, _screen.Y * (1f - Pivot.Y));
}
