using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Skyline.Engine.Core;
using Skyline.Engine.Rendering;
using Skyline.Engine.Ui.Shapes;
using Skyline.Engine.Ui.Typography;

namespace Skyline.Engine.Ui.Batching;

/// <summary>Packs glyphs and vector sprites at their on-screen sizes into shared textures, so a whole window needs one draw call.</summary>
/// <param name="isShown">Whether anything on the screen uses a texture.</param>
public sealed class TextureAtlas(Func<Texture, bool> isShown)
{
    private const int PageSize = 1024;
    private const int PixelsPerPage = PageSize * PageSize;
    private const int FewestPages = 6;

    /// <summary>What a window, the HUD and the windows before them take, in screens.</summary>
    private const float KeptScreens = 3f;

    /// <summary>Padding that prevents bleeding under bilinear filtering.</summary>
    private const int Gap = 1;

    private static readonly Rgba Transparent = Rgba.White with { A = 0 };

    private readonly record struct GlyphKey(Font Font, int Glyph, float Size, float Shift, float Outline);

    private readonly record struct SpriteKey(VectorSprite Sprite, int Width, int Height);

    private readonly Dictionary<GlyphKey, AtlasRegion> _glyphs = [];
    private readonly Dictionary<SpriteKey, AtlasRegion> _sprites = [];
    private readonly List<Texture> _pages = [];

    /// <summary>Sprites that are larger than a page.</summary>
    private readonly List<Texture> _largeSprites = [];

    /// <summary>The order in which textures went out of sight.</summary>
    private readonly Dictionary<Texture, int> _lastShown = [];

    /// <summary>Pictures that have their place already, but no pixels yet.</summary>
    private readonly ParallelQueue _unpainted = new();

    /// <summary>Halftone dots request the same region repeatedly.</summary>
    private (SpriteKey Key, AtlasRegion Image) _lastSprite;

    private int _canvasesHidden;
    private long _capacity = FewestPages * PixelsPerPage;
    private int _x;
    private int _y;
    private int _rowHeight;

    /// <summary>The UV of a white texel on every page, for untextured areas.</summary>
    public static Vector2 White { get; } = new(1.5f / PageSize);

    /// <summary>Incremented when the pages are cleared, which invalidates all earlier regions.</summary>
    public int Generation { get; private set; }

    /// <summary>The memory that the textures take.</summary>
    public long SizeInBytes => Size * 4;

    /// <summary>The page currently being filled.</summary>
    public Texture Page
    {
        get
        {
            if (_pages.Count == 0)
            {
                AddPage();
            }

            return _pages[^1];
        }
    }

    private long Size
    {
        get
        {
            var size = (long)_pages.Count * PixelsPerPage;
            foreach (var texture in _largeSprites)
            {
                size += texture.Width * texture.Height;
            }

            return size;
        }
    }

    public bool IsPage(Texture texture) => _pages.Contains(texture);

    /// <summary>Larger screens show larger pictures.</summary>
    internal void Fit(Vector2 screen) =>
        _capacity = Math.Max(FewestPages * PixelsPerPage, (long)(screen.X * screen.Y * KeptScreens));

    /// <summary>
    /// Returns once all that has been asked for is rasterized, which happens on all cores: a window that opens on a large screen asks for
    /// hundreds of pictures at once.
    /// </summary>
    internal void Paint() => _unpainted.Finish();

    /// <summary>Called when a canvas is hidden. What it showed is kept longest, as the HUD for one returns after each window.</summary>
    internal void MarkHidden(UiDrawList list)
    {
        _canvasesHidden++;
        foreach (var batch in list.Batches)
        {
            if (_lastShown.ContainsKey(batch.Texture))
            {
                _lastShown[batch.Texture] = _canvasesHidden;
            }
        }
    }

    /// <summary>The region of a glyph; size and outline width are in pixels.</summary>
    internal AtlasRegion Glyph(Font font, int glyph, float size, float shift, float outline)
    {
        var key = new GlyphKey(font, glyph, size, shift, outline);
        if (!_glyphs.TryGetValue(key, out var image))
        {
            image = Draw(key);
            _glyphs[key] = image;
        }

        return image;
    }

    internal AtlasRegion Sprite(VectorSprite sprite, int width, int height)
    {
        width = Math.Clamp(width, 1, sprite.MaxResolution);
        height = Math.Clamp(height, 1, sprite.MaxResolution);
        var key = new SpriteKey(sprite, width, height);
        if (key == _lastSprite.Key)
        {
            return _lastSprite.Image;
        }

        if (!_sprites.TryGetValue(key, out var image))
        {
            image = Draw(sprite, width, height);
            _sprites[key] = image;
        }

        _lastSprite = (key, image);
        return image;
    }

    private AtlasRegion Draw(VectorSprite sprite, int width, int height)
    {
        if (width + Gap * 2 <= PageSize && height + Gap * 2 <= PageSize)
        {
            var (image, index) = Place(width, height, corner: default);
            _unpainted.Add(() =>
            {
                using var pixels = new ScratchBuffer<byte>(width * height * 4);
                sprite.Render(width, height, pixels.Array);
                Insert(MemoryMarshal.Cast<byte, Rgba>(pixels.Span), width, height, image.Page!, index);
            });
            return image;
        }

        // Screen-sized sprites get their own texture.
        MakeRoom(width * height);
        var texture = new Texture(sprite.Name, width, height, () => sprite.Render(width, height)) { HasMipmaps = false };
        _largeSprites.Add(texture);
        _lastShown[texture] = _canvasesHidden;
        _unpainted.Add(texture.Generate);
        var margin = new Vector2(AtlasRegion.Margin);
        var size = new Vector2(width, height);
        return new AtlasRegion(texture, Rect.Between(-margin / size, Vector2.One + margin / size), default, size + margin * 2f);
    }

    private AtlasRegion Draw(GlyphKey key)
    {
        var file = key.Font.File;
        var scale = key.Size / file.UnitsPerEm;
        var shape = new Contours(0.1f / scale);
        file.Draw(key.Glyph, shape);
        if (shape.Count == 0)
        {
            return default;
        }

        if (key.Font.Boldness > 0f)
        {
            shape.Embolden(key.Font.Boldness * file.UnitsPerEm);
        }

        var stretch = scale * key.Font.Stretch;
        shape.Transform(new Matrix3x2(stretch, 0f, scale * key.Font.Slant, -scale, key.Shift + key.Font.Boldness * key.Size * 0.75f, 0f));
        var bounds = shape.Bounds.Inflated(key.Outline);
        var corner = new Vector2(MathF.Floor(bounds.X), MathF.Floor(bounds.Y));
        var width = Math.Min((int)MathF.Ceiling(bounds.Right - corner.X), PageSize - 8);
        var height = Math.Min((int)MathF.Ceiling(bounds.Top - corner.Y), PageSize - 8);
        shape.Transform(Matrix3x2.CreateTranslation(-corner));
        var (image, index) = Place(width, height, corner);
        _unpainted.Add(() =>
        {
            using var coverage = new ScratchBuffer<float>(width * height);
            Rasterizer.Fill(shape, width, height, coverage.Span);
            if (key.Outline > 0f)
            {
                Rasterizer.Dilate(shape, key.Outline, width, height, coverage.Span);
            }

            Insert(coverage.Span, width, height, image.Page!, index);
        });
        return image;
    }

    /// <summary>Reserves the place of a picture on the current page.</summary>
    private (AtlasRegion Image, int FirstPixel) Place(int width, int height, Vector2 corner)
    {
        var (x, y) = Reserve(width + Gap * 2, height + Gap * 2);
        var page = Page;
        page.MarkDirty(y, height + Gap * 2);
        var margin = new Vector2(AtlasRegion.Margin);
        var (first, size) = (new Vector2(x + Gap, y + Gap), new Vector2(width, height));
        var uv = Rect.Between((first - margin) / PageSize, (first + size + margin) / PageSize);
        return (new AtlasRegion(page, uv, corner - margin, size + margin * 2f), y * PageSize + x);
    }

    /// <summary>Inserts a glyph, which is white all over.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void Insert(ReadOnlySpan<float> coverage, int width, int height, Texture page, int firstPixel)
    {
        var target = MemoryMarshal.Cast<byte, Rgba>(page.Pixels.AsSpan())[firstPixel..];
        for (var row = -Gap; row < height + Gap; row++)
        {
            var line = target.Slice((row + Gap) * PageSize, width + Gap * 2);
            line.Fill(Transparent);
            if (row >= 0 && row < height)
            {
                var shares = coverage.Slice(row * width, width);
                for (var column = 0; column < shares.Length; column++)
                {
                    line[column + Gap] = Transparent with { A = (byte)(shares[column] * 255f + 0.5f) };
                }
            }
        }
    }

    private static void Insert(ReadOnlySpan<Rgba> pixels, int width, int height, Texture page, int firstPixel)
    {
        var target = MemoryMarshal.Cast<byte, Rgba>(page.Pixels.AsSpan())[firstPixel..];
        for (var row = -Gap; row < height + Gap; row++)
        {
            InsertRow(pixels, width, height, row, target.Slice((row + Gap) * PageSize, width + Gap * 2));
        }
    }

    private static void InsertRow(ReadOnlySpan<Rgba> pixels, int width, int height, int row, Span<Rgba> line)
    {
        line.Clear();
        if (row >= 0 && row < height)
        {
            pixels.Slice(row * width, width).CopyTo(line[Gap..]);
        }

        for (var column = 0; column < line.Length; column++)
        {
            if (line[column].A > 0)
            {
                continue;
            }

            var empty = CountEmpty(pixels, width, height, column - Gap, row);
            if (empty > 0)
            {
                line.Slice(column, empty).Fill(Transparent);
                column += empty - 1;
            }
            else
            {
                line[column] = ColorNear(pixels, width, height, column - Gap, row);
            }
        }
    }

    /// <summary>The number of pixels from here to the right that have nothing around them.</summary>
    private static int CountEmpty(ReadOnlySpan<Rgba> pixels, int width, int height, int x, int y)
    {
        var (first, empty) = (Math.Max(0, x - 1), width + Gap - x);
        for (var row = Math.Max(0, y - 1); row <= Math.Min(height - 1, y + 1) && first < width; row++)
        {
            var picture = first + Runs.LengthOf(pixels[(row * width + first)..((row + 1) * width)], Rgba.Clear);
            empty = picture < width ? Math.Min(empty, picture - 1 - x) : empty;
        }

        return empty;
    }

    /// <summary>Transparent pixels take a neighbour's colour to avoid dark fringes when filtered.</summary>
    private static Rgba ColorNear(ReadOnlySpan<Rgba> pixels, int width, int height, int x, int y)
    {
        for (var row = Math.Max(0, y - 1); row <= Math.Min(height - 1, y + 1); row++)
        {
            for (var column = Math.Max(0, x - 1); column <= Math.Min(width - 1, x + 1); column++)
            {
                if (pixels[row * width + column] is { A: > 0 } neighbour)
                {
                    return neighbour with { A = 0 };
                }
            }
        }

        return Transparent;
    }

    private (int X, int Y) Reserve(int width, int height)
    {
        _ = Page;
        if (_x + width > PageSize)
        {
            (_x, _y, _rowHeight) = (0, _y + _rowHeight, 0);
        }

        if (_y + height > PageSize)
        {
            AddPage();
        }

        var corner = (_x, _y);
        _x += width;
        _rowHeight = Math.Max(_rowHeight, height);
        return corner;
    }

    private void AddPage()
    {
        if (_pages is [.., var full])
        {
            // Nothing is added to it any more, so its next upload is its last.
            full.IsReadable = false;
            full.MarkDirty(0, 1);
        }

        // Each picture overwrites its place, so that clearing a page would only take time.
        var page = MakeRoom(PixelsPerPage)
            ?? new Texture("Atlas", PageSize, PageSize, GC.AllocateUninitializedArray<byte>(PixelsPerPage * 4)) { HasMipmaps = false };
        page.Reopen();
        var pixels = MemoryMarshal.Cast<byte, Rgba>(page.Pixels.AsSpan());
        for (var y = 0; y < 3; y++)
        {
            pixels.Slice(y * PageSize, 3).Fill(Rgba.White);
        }

        _pages.Add(page);
        _lastShown[page] = _canvasesHidden;
        _x = 4;
        _y = 0;
        _rowHeight = 4;
    }

    /// <summary>Forgets the oldest textures that nothing shows. A page among them is returned, to be filled again.</summary>
    private Texture? MakeRoom(int pixels)
    {
        Texture? page = null;
        while (Size + pixels > _capacity)
        {
            if (FindUnused(_largeSprites) is { } large)
            {
                _largeSprites.Remove(large);
                Forget(large);
            }
            else if (FindUnused(_pages) is { } unused)
            {
                // What is still to be painted there must not come later than what takes its place.
                Paint();
                _pages.Remove(unused);
                Forget(unused);
                page = unused;
            }
            else
            {
                break;
            }
        }

        // A few glyphs in use can hold many pages: painting everything anew packs them.
        if (Size + pixels > _capacity * 2)
        {
            _pages.Clear();
            _largeSprites.Clear();
            _lastShown.Clear();
            _glyphs.Clear();
            _sprites.Clear();
            _lastSprite = default;
            Generation++;
        }

        return page;
    }

    /// <summary>The texture that has been out of sight for longest.</summary>
    private Texture? FindUnused(List<Texture> textures)
    {
        Texture? found = null;
        foreach (var texture in textures)
        {
            if (!isShown(texture) && (found is null || _lastShown[texture] < _lastShown[found]))
            {
                found = texture;
            }
        }

        return found;
    }

    private void Forget(Texture texture)
    {
        _lastSprite = default;
        _lastShown.Remove(texture);
        foreach (var (key, image) in _glyphs)
        {
            if (image.Page == texture)
            {
                _glyphs.Remove(key);
            }
        }

        foreach (var (key, image) in _sprites)
        {
            if (image.Page == texture)
            {
                _sprites.Remove(key);
            }
        }
    }
}
