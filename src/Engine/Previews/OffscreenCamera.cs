using System.Numerics;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;

namespace Skyline.Engine.Previews;

/// <summary>A camera on its object that renders into a texture while it is enabled.</summary>
public sealed class OffscreenCamera : Component
{
    private Camera? _camera;

    /// <summary>Only this layer is rendered.</summary>
    public required string Layer { get; init; }

    /// <summary>Width and height of the texture as fractions of the screen's height, unless <see cref="Target"/> is set.</summary>
    public Vector2 RelativeSize { get; init; } = Vector2.One;

    public Color Background { get; init; } = Color.Clear;

    /// <summary>Vertical, in degrees.</summary>
    public float FieldOfView
    {
        get;
        set
        {
            field = value;
            _camera?.FieldOfView = value;
        }
    } = 30f;

    /// <summary>A texture of the caller's to render into.</summary>
    public Texture? Target
    {
        get;
        set
        {
            field = value;
            if (IsRunning)
            {
                OnDisabled();
                OnEnabled();
            }
        }
    }

    /// <summary>What the camera sees; null while it is off.</summary>
    public Sprite? Picture { get; private set; }

    /// <summary>A texture of <see cref="RelativeSize"/>: the given one if it still fits the screen.</summary>
    public Texture EnsureTexture(Texture? last)
    {
        var size = Vector2.Max(RelativeSize * Runtime.Ui.ScreenSize.Y, Vector2.One);
        var (width, height) = ((int)size.X, (int)size.Y);
        return last is not null && (last.Width, last.Height) == (width, height)
            ? last
            : new Texture(Object.Name, width, height, () => new byte[width * height * 4]) { HasMipmaps = false };
    }

    protected override void OnEnabled()
    {
        var texture = Target ?? EnsureTexture(_camera?.RenderTarget);
        _camera = new Camera(Object)
        {
            RenderTarget = texture,
            Background = Background,
            FieldOfView = FieldOfView,
            Far = 40f,
            Layers = LayerMask.Of(Runtime.Physics.Layers[Layer]),
        };
        Picture = new TextureSprite(texture);
        Runtime.Cameras.AddOffscreen(_camera);
    }

    protected override void OnDisabled()
    {
        Runtime.Cameras.RemoveOffscreen(_camera!);
        Picture = null;
    }
}
