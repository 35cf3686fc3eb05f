/*
 * Draws one sprite into the element's rectangle and reports the sprite's size as the preferred
 * size. Paint chooses a single way to draw: sliced, partly filled, through a material, or plain,
 * in that order of precedence. Settings of a way that is not chosen have no effect. PollChanges
 * covers the one input that can change without a setter of this class running, the material's
 * values.
 */
using System.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Ui.Batching;

namespace Skyline.Engine.Ui.Elements;

/// <summary>Shows a sprite.</summary>
public sealed class Image : Graphic
{
    private Sprite? _sprite;
    private bool _keepsAspect = true;
    private bool _isSliced;
    private FillMethod _fillMethod;
    /// <summary>
    /// Ignored by FillMethod.Whole, except that 0 hides the image whatever the method.
    /// </summary>
    private float _fill = 1f;
    private Corners _radius;
    private float _slant;
    private Material? _material;
    private int _materialVersion;

    /// <summary>Null shows nothing.</summary>
    public Sprite? Sprite
    {
        get => _sprite;
        set => SetLayout(ref _sprite, value);
    }

    /// <summary>Preserves the sprite's aspect ratio.</summary>
    public bool KeepsAspect
    {
        get => _keepsAspect;
        set => SetVisual(ref _keepsAspect, value);
    }

    /// <summary>Nine-slice scaling.</summary>
    public bool IsSliced
    {
        get => _isSliced;
        set => SetVisual(ref _isSliced, value);
    }

    public FillMethod FillMethod
    {
        get => _fillMethod;
        set => SetVisual(ref _fillMethod, value);
    }

    /// <summary>Fill amount, 0..1.</summary>
    public float Fill
    {
        get => _fill;
        set => SetVisual(ref _fill, Math.Clamp(value, 0f, 1f));
    }

    /// <summary>Rounds the corners of the shown sprite.</summary>
    public Corners Radius
    {
        get => _radius;
        set => SetVisual(ref _radius, value);
    }

    /// <summary>Horizontal skew of the top edge, as a fraction of the height.</summary>
    public float Slant
    {
        get => _slant;
        set => SetVisual(ref _slant, value);
    }

    /// <summary>
    /// Changes the look by its values "_Grayscale", "_Color1", "_Color2", "_Progress" and "_ShineTime".
    /// </summary>
    public Material? Material
    {
        get => _material;
        set => SetVisual(ref _material, value);
    }

    protected internal override float PreferredWidth => _sprite?.Size.X ?? 0f;

    /// <summary>
    /// The sprite's own height whatever the width, so a narrower slot does not lower the
    /// preference.
    /// </summary>
    protected internal override float PreferredHeight(float width) => _sprite?.Size.Y ?? 0f;

    protected internal override void Paint(UiPainter brush, Rect area)
    {
        if (_sprite is null || _fill <= 0f || area.Width <= 0f || area.Height <= 0f)
        {
            return;
        }

        // Comes before the aspect fit, so a sliced sprite covers the whole area.
        if (_isSliced)
        {
            brush.SlicedSprite(area, _sprite, Color);
            return;
        }

        // Must precede the fill below, so that Fill is a fraction of the visible sprite and not of
        // the element.
        if (_keepsAspect)
        {
            area = Fitted(area, _sprite.Size);
        }

        if (_fillMethod != FillMethod.Whole && _fill < 1f)
        {
            Span<Vector2> part = stackalloc Vector2[Sector.MaxPoints];
            // PartOf writes the outline into the same stack memory that is sliced here and returns
            // how many points it used.
            brush.SpritePart(area, _sprite, Color, part[..PartOf(area, part)]);
        }
        else if (_material is not null)
        {
            ImageMaterial.Paint(brush, _material.Values, area, _sprite, Color);
        }
        else
        {
            // Only this branch applies Radius and Slant.
            brush.Sprite(area, _sprite, Color, _radius, _slant);
        }
    }

    protected internal override void PollChanges()
    {
        // The version tells whether values changed since the last poll; a repaint is enough, as
        // the preferred size comes from the sprite alone.
        if (_material is not null && _material.Values.Version != _materialVersion)
        {
            _materialVersion = _material.Values.Version;
            Invalidate(changesLayout: false);
        }
    }

    private int PartOf(Rect area, Span<Vector2> into)
    {
        if (_fillMethod == FillMethod.Radial)
        {
            return Sector.Cut(area, 0f, _fill, into);
        }

        // At a fill of 0.25, a horizontal fill of an area 200 wide keeps the left 50.
        var part = _fillMethod == FillMethod.Horizontal
            ? area with { Width = area.Width * _fill }
            : area with { Height = area.Height * _fill };
        // Clockwise from the lower left corner, with y up.
        into[0] = part.Min;
        into[1] = new Vector2(part.X, part.Top);
        into[2] = part.Max;
        into[3] = new Vector2(part.Right, part.Y);
        return 4;
    }

    private static Rect Fitted(Rect area, Vector2 size)
    {
        // Without a size there is no ratio to keep, and the division below would fail to give a
        // usable scale.
        if (size.X <= 0f || size.Y <= 0f)
        {
            return area;
        }

        // The smaller scale wins: a 50 x 50 sprite in a 200 x 100 area is scaled by min(4, 2) = 2
        // to 100 x 100 and centred, 50 from either side.
        var fitted = size * MathF.Min(area.Width / size.X, area.Height / size.Y);
        return new Rect(area.Center.X - fitted.X / 2f, area.Center.Y - fitted.Y / 2f, fitted.X, fitted.Y);
    }
}
