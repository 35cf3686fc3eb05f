using System.Numerics;
using Skyline.Content.Characters;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Animation;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Showroom.Gallery;

/// <summary>Renders all heroes side by side into one screen-resolution render texture; images show regions of it.</summary>
internal sealed class HeroSheet : Component
{
    /// <summary>The size of one hero's cell in canvas units.</summary>
    public static readonly Vector2 Cell = new(600f, 800f);

    public static readonly Rect Whole = new(0f, 0f, 1f, 1f);
    public static readonly Rect Face = new(0.35f, 0.07f, 0.28f, 0.21f);

    private const float CellMetres = 2.06f;
    private const float HeroMetres = 1.8f;

    private readonly Dictionary<Image, (GalleryHero Hero, Rect Part)> _shown = [];
    private Camera? _camera;

    public static HeroSheet Create()
    {
        var stage = new SceneObject("Heroes");
        var cast = new Cast();
        foreach (var (index, hero) in GalleryHero.All.Index())
        {
            var (_, model, animations, _) = cast[$"{hero.Name.ToLowerInvariant()}_default"];
            var avatar = new SceneObject(hero.Name, stage) { LocalScale = new Vector3(HeroMetres / model.Skeleton.Proportions.Height) };
            var place = (index - (GalleryHero.All.Length - 1) / 2f) * CellMetres * Cell.X / Cell.Y;
            avatar.SetPositionAndRotation(new Vector3(place, 0f, 0f), Maths.Euler(0f, 196f, 0f));
            model.AttachTo(avatar, animations, outline: 0.006f).Culling = AnimatorCulling.Never;
        }

        return stage.Add<HeroSheet>();
    }

    /// <summary>Shows a region of a hero's cell in an image; the region is normalized, from the upper left corner.</summary>
    public void Show(Image image, GalleryHero hero, Rect part)
    {
        _shown[image] = (hero, part);
        ApplyRegion(image);
    }

    protected override void OnCreated() => Runtime.Rendering.Daylight.SunDirection = Vector3.Normalize(new Vector3(-0.45f, 0.4f, -0.8f));

    protected override void OnFrame()
    {
        // Rounded up in steps, so that resizing the window doesn't allocate a texture every frame.
        var sharpness = Math.Clamp(MathF.Ceiling(Runtime.Ui.ScreenSize.Y / 360f) / 3f, 0.5f, 2f);
        var size = Vector2.Round(Cell * sharpness);
        if (_camera?.RenderTarget!.Height != (int)size.Y)
        {
            StartRendering(new Texture("Heroes", (int)size.X * GalleryHero.All.Length, (int)size.Y));
        }
    }

    protected override void OnDisabled() => StopRendering();

    private void StartRendering(Texture texture)
    {
        StopRendering();
        Runtime.Cameras.AddOffscreen(_camera = new Camera
        {
            RenderTarget = texture,
            Position = new Vector3(0f, CellMetres * 0.47f, -10f),
            OrthographicHalfHeight = CellMetres / 2f,
            Far = 20f,
            Background = Palette.Ink with { A = 0f },
        });
        foreach (var image in _shown.Keys)
        {
            ApplyRegion(image);
        }
    }

    private void StopRendering()
    {
        if (_camera is not null)
        {
            Runtime.Cameras.RemoveOffscreen(_camera);
            _camera = null;
        }
    }

    private void ApplyRegion(Image image)
    {
        if (_camera?.RenderTarget is not { } texture)
        {
            return;
        }

        var (hero, part) = _shown[image];
        var (index, count) = (Array.IndexOf(GalleryHero.All, hero), GalleryHero.All.Length);
        image.Sprite = new TextureSprite(texture, Cell * part.Size)
        {
            Region = part with { X = (index + part.X) / count, Width = part.Width / count },
        };
    }
}
