/*
 * Holds text in a reusable character buffer, measures it for layout and draws it with an optional
 * shadow and outline. Changes to text or text style go through InvalidateText, which discards the
 * cached measurements and requests a new layout. The preferred sizes are computed on demand in one
 * TextLayout, while Paint, TextSize and LinkAt use another that is fitted to the element's actual
 * size. Paint and TextSize refresh that second layout through LayOutText; LinkAt reads it as it
 * was last laid out.
 */
using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui.Batching;
using Skyline.Engine.Ui.Typography;

namespace Skyline.Engine.Ui.Elements;

/// <summary>Shows a text.</summary>
public sealed class Label : Graphic
{
    private const float ShrinkStep = 0.94f;

    private readonly TextLayout _layout = new();
    /// <summary>
    /// Kept apart from _layout, so that measuring at another width does not disturb the text being
    /// shown.
    /// </summary>
    private readonly TextLayout _measure = new();
    /// <summary>
    /// May be longer than the text; only the first _length characters count.
    /// </summary>
    private char[] _characters = [];
    private int _length;
    /// <summary>
    /// Null after SetText, until the Text getter builds the string and keeps it.
    /// </summary>
    private string? _text = "";
    private Font _font = Fonts.Regular;
    private float _size = 24f;
    private Vector2 _alignment = new(0f, 0.5f);
    private float _lineSpacing = 1f;
    private bool _isWrapped = true;
    private bool _isRich = true;
    private bool _isUpper;
    private bool _isShrunkToFit;
    /// <summary>
    /// Changes only the painting: the measured sizes do not include it.
    /// </summary>
    private float _outline;
    private Color _outlineColor = Color.Black;
    private Color _shadowColor;
    private Vector2 _shadowOffset;
    /// <summary>
    /// Negative means not measured yet.
    /// </summary>
    private float _naturalWidth = -1f;
    /// <summary>
    /// X is the width that the height in Y was measured for.
    /// </summary>
    private Vector2 _measured = new(-1f);
    private Vector2 _room = new(-1f);

    public Label() => IsHitTestable = false;

    /// <summary>The text; rich text may contain the tags of <see cref="TextLayout"/>.</summary>
    public string Text
    {
        get => _text ??= new string(Characters);
        set
        {
            // Must run before _text is assigned, as it resets _text to null when the characters
            // differ. A null value becomes an empty span.
            SetText(value);
            _text = value ?? "";
        }
    }

    public Font Font
    {
        get => _font;
        set => SetTextStyle(ref _font, value);
    }

    /// <summary>Font size in canvas units.</summary>
    public float Size
    {
        get => _size;
        set => SetTextStyle(ref _size, value);
    }

    /// <summary>Where the text lies in the element: 0 left or bottom, 0.5 in the middle, 1 right or top.</summary>
    public Vector2 Alignment
    {
        get => _alignment;
        set => SetTextStyle(ref _alignment, value);
    }

    public float LineSpacing
    {
        get => _lineSpacing;
        set => SetTextStyle(ref _lineSpacing, value);
    }

    /// <summary>False keeps the text in one line, however long.</summary>
    public bool IsWrapped
    {
        get => _isWrapped;
        set => SetTextStyle(ref _isWrapped, value);
    }

    /// <summary>False shows tags as text.</summary>
    public bool IsRichText
    {
        get => _isRich;
        set => SetTextStyle(ref _isRich, value);
    }

    public bool IsUpperCase
    {
        get => _isUpper;
        set => SetTextStyle(ref _isUpper, value);
    }

    /// <summary>Reduces the font size until the text fits.</summary>
    public bool ShrinksToFit
    {
        get => _isShrunkToFit;
        set => SetTextStyle(ref _isShrunkToFit, value);
    }

    /// <summary>Outline width.</summary>
    public float Outline
    {
        get => _outline;
        set => SetVisual(ref _outline, value);
    }

    public Color OutlineColor
    {
        get => _outlineColor;
        set => SetVisual(ref _outlineColor, value);
    }

    public Color ShadowColor
    {
        get => _shadowColor;
        set => SetVisual(ref _shadowColor, value);
    }

    public Vector2 ShadowOffset
    {
        get => _shadowOffset;
        set => SetVisual(ref _shadowOffset, value);
    }

    protected internal override float PreferredWidth
    {
        get
        {
            if (_naturalWidth < 0f)
            {
                // Unlimited width means no line has to wrap. The full font size is used even when
                // the text shrinks to fit.
                _measure.Set(Characters, Style(_size), float.PositiveInfinity);
                _naturalWidth = MathF.Ceiling(_measure.Size.X);
            }

            return _naturalWidth;
        }
    }

    /// <summary>The size of the laid out text, which may overflow the element.</summary>
    public Vector2 TextSize
    {
        get
        {
            LayOutText(Element.Size);
            return _layout.Size;
        }
    }

    protected internal override bool CanShrink => _isShrunkToFit;

    private ReadOnlySpan<char> Characters => _characters.AsSpan(0, _length);

    /// <summary>Copies the text without allocating a string, for counters that change every frame.</summary>
    public void SetText(ReadOnlySpan<char> text)
    {
        // An unchanged text costs no new layout, so callers may set it every frame.
        if (text.SequenceEqual(Characters))
        {
            return;
        }

        if (_characters.Length < text.Length)
        {
            // At least doubling the buffer keeps a steadily growing text from allocating at each
            // change.
            _characters = new char[Math.Max(text.Length, _characters.Length * 2)];
        }

        text.CopyTo(_characters);
        _length = text.Length;
        _text = null;
        InvalidateText();
    }

    /// <summary>The link at a screen position, or null.</summary>
    public string? LinkAt(Vector2 position) => _layout.LinkAt(Element.FromScreen(position) - TopLeft(Element.Rect));

    protected internal override float PreferredHeight(float width)
    {
        // Remembers one width only; asking for a different one measures again.
        if (_measured.X != width)
        {
            _measure.Set(Characters, Style(_size), width);
            _measured = new Vector2(width, MathF.Ceiling(_measure.Size.Y));
        }

        return _measured.Y;
    }

    protected internal override void Paint(UiPainter brush, Rect area)
    {
        if (_length == 0)
        {
            return;
        }

        LayOutText(area.Size);
        // Depends on the height of the laid out text, so LayOutText has to come first.
        var topLeft = TopLeft(area);
        if (_shadowColor.A > 0f)
        {
            // Scaled by Color's alpha, as is the outline below, so both fade with the label. The
            // shadow is drawn first to lie beneath the text.
            var shadow = _shadowColor with { A = _shadowColor.A * Color.A };
            brush.Text(_layout, topLeft + _shadowOffset, shadow, shadow, _outline, isPlain: true);
        }

        brush.Text(_layout, topLeft, Color, _outlineColor with { A = _outlineColor.A * Color.A }, _outline);
    }

    /// <summary>
    /// Vertical alignment happens here, horizontal alignment in the layout's style. With an area
    /// 100 high, text 40 high and alignment 0.5, the text starts 30 below the top; text 120 high
    /// starts 10 above it and overflows both ends equally.
    /// </summary>
    private Vector2 TopLeft(Rect area) => new(area.X, area.Top - (area.Height - _layout.Size.Y) * (1f - _alignment.Y));

    private void LayOutText(Vector2 room)
    {
        // Paint and TextSize can both ask for the same room, and the shrinking below may lay out
        // the text many times.
        if (room == _room)
        {
            return;
        }

        _room = room;
        _layout.Set(Characters, Style(_size), room.X);
        if (!_isShrunkToFit)
        {
            return;
        }

        // Each pass tests the previous layout, then tries a size 6 % smaller. From 24 it tries
        // 22.56, 21.21 and so on, at most 14 sizes down to about 10.1; text that still does not
        // fit stays at the last one and overflows.
        for (var size = _size * ShrinkStep; size > _size * 0.4f && !Fits(room); size *= ShrinkStep)
        {
            _layout.Set(Characters, Style(size), room.X);
        }
    }

    /// <summary>
    /// Half a unit of slack keeps tiny rounding differences from shrinking the text.
    /// </summary>
    private bool Fits(Vector2 room) => _layout.Size.X <= room.X + 0.5f && _layout.Size.Y <= room.Y + 0.5f;

    private TextStyle Style(float size) => new(_font, size)
    {
        Alignment = _alignment.X,
        LineSpacing = _lineSpacing,
        IsWrapped = _isWrapped,
        IsRichText = _isRich,
        IsUpperCase = _isUpper,
    };

    private void SetTextStyle<T>(ref T field, T value)
    {
        if (!EqualityComparer<T>.Default.Equals(field, value))
        {
            field = value;
            InvalidateText();
        }
    }

    private void InvalidateText()
    {
        _naturalWidth = -1f;
        // Element.SetExtent keeps sizes at zero or more, so -1 cannot match a size it set and
        // forces a new layout.
        _room = _measured = new Vector2(-1f);
        Invalidate(changesLayout: true);
    }
}
