using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Cameras;

/// <summary>
/// A camera's transform, lens and the matrices shared by rendering, picking and culling. Screen coordinates start at the lower left corner,
/// y up.
/// </summary>
public sealed class Camera
{
    private Vector3 _position;
    private Quaternion _rotation = Quaternion.Identity;
    private Vector2 _size = new(1280f, 720f);

    /// <summary>Creates a camera attached to an object, or a free one.</summary>
    public Camera(SceneObject? sceneObject = null) => Object = sceneObject;

    /// <summary>The object that carries the camera, if any.</summary>
    public SceneObject? Object { get; internal set; }

    public Vector3 Position
    {
        get => Object?.Position ?? _position;
        set
        {
            _position = value;
            if (Object is not null)
            {
                Object.Position = value;
            }
        }
    }

    public Quaternion Rotation
    {
        get => Object?.Rotation ?? _rotation;
        set
        {
            _rotation = value;
            if (Object is not null)
            {
                Object.Rotation = value;
            }
        }
    }

    /// <summary>Vertical field of view in degrees.</summary>
    public float FieldOfView { get; set; } = 60f;

    /// <summary>Half the view height in metres for an orthographic projection; 0 for perspective.</summary>
    public float OrthographicHalfHeight { get; set; }

    public float Near { get; set; } = 0.16f;

    public float Far { get; set; } = 2000f;

    /// <summary>The texture to render into; null renders to the screen.</summary>
    public Texture? RenderTarget { get; init; }

    /// <summary>Size of the render target in pixels.</summary>
    public Vector2 Size
    {
        get => RenderTarget is null ? _size : new Vector2(RenderTarget.Width, RenderTarget.Height);
        set => _size = value;
    }

    /// <summary>The layers that this camera renders.</summary>
    public LayerMask Layers { get; set; } = LayerMask.All;

    /// <summary>The clear colour; null shows the sky.</summary>
    public Color? Background { get; set; }

    /// <summary>The point to keep in view, if any: props and characters that would hide it are faded out.</summary>
    public Vector3? Subject { get; set; }

    /// <summary>Whether it stands in or behind a wall that must not hide its subject.</summary>
    public bool IsBehindWall { get; set; }

    /// <summary>Radius of the sphere that encloses the near plane: geometry inside it would be clipped.</summary>
    internal float NearPlaneRadius
    {
        get
        {
            var slope = MathF.Tan(FieldOfView * 0.5f * Maths.DegreesToRadians);
            return Near * MathF.Sqrt(1f + slope * slope * (1f + Aspect * Aspect));
        }
    }

    public float Aspect => Size.X / Size.Y;

    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);

    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);

    /// <summary>World to view space: x right, y up, z forward.</summary>
    public Matrix4x4 View => Matrix4x4.CreateTranslation(-Position) * Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(Rotation));

    /// <summary>
    /// View to clip space: x and y from -1 to 1, depth from 1 at the near plane to 0 at the far one. Floating-point numbers are finest near 0,
    /// where a perspective crowds everything far away.
    /// </summary>
    public Matrix4x4 Projection => OrthographicHalfHeight > 0f
        ? Matrix4x4.CreateOrthographicLeftHanded(2f * OrthographicHalfHeight * Aspect, 2f * OrthographicHalfHeight, Far, Near)
        : Matrix4x4.CreatePerspectiveFieldOfViewLeftHanded(FieldOfView * Maths.DegreesToRadians, Aspect, Near, Far) with
        {
            M33 = Near / (Near - Far),
            M43 = Near * Far / (Far - Near),
        };

    /// <summary>Viewport coordinates of a world point: x and y from 0 to 1, z its depth, negative behind the camera.</summary>
    public Vector3 WorldToViewport(Vector3 world)
    {
        var seen = Vector3.Transform(world, View);
        var clip = Vector4.Transform(new Vector4(seen, 1f), Projection);
        var w = OrthographicHalfHeight > 0f || clip.W == 0f ? 1f : clip.W;
        return new Vector3(clip.X / w * 0.5f + 0.5f, clip.Y / w * 0.5f + 0.5f, seen.Z);
    }

    /// <summary>Whether a world point lies in the picture, whatever stands before it.</summary>
    public bool Shows(Vector3 world) => WorldToViewport(world) is { X: >= 0f and <= 1f, Y: >= 0f and <= 1f, Z: > 0f };

    /// <summary>Like <see cref="WorldToViewport"/>, with x and y in pixels.</summary>
    public Vector3 WorldToScreen(Vector3 world) => WorldToViewport(world) * new Vector3(Size, 1f);

    /// <summary>The world point under a pixel at a given depth.</summary>
    public Vector3 ScreenToWorld(Vector2 pixel, float distance)
    {
        var spot = pixel / Size * 2f - Vector2.One;
        var halfHeight = OrthographicHalfHeight > 0f
            ? OrthographicHalfHeight
            : MathF.Tan(FieldOfView * 0.5f * Maths.DegreesToRadians) * distance;
        return Position + Vector3.Transform(new Vector3(spot.X * halfHeight * Aspect, spot.Y * halfHeight, distance), Rotation);
    }

    /// <summary>The picking ray through a pixel.</summary>
    public Ray ScreenToRay(Vector2 pixel)
    {
        var near = ScreenToWorld(pixel, Near);
        return new Ray(near, ScreenToWorld(pixel, Near + 1f) - near);
    }
}
