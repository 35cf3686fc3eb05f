using System.Numerics;
using Raylib_cs;
using Skyline.Engine.Numerics;
using Camera = Skyline.Engine.Cameras.Camera;

namespace Skyline.Engine.Desktop.Drawing;

/// <summary>The distances from the sun, around a place of the world.</summary>
internal sealed class ShadowMap : IDisposable
{
    public const int Pixels = 2048;

    private const float Depth = 1400f;

    private readonly uint _buffer = Rlgl.LoadFramebuffer();

    public ShadowMap(float halfWidth)
    {
        Texel = 2f * halfWidth / Pixels;
        View = new Camera { FlatHalfHeight = halfWidth, Size = new Vector2(Pixels), Near = 1f, Far = Depth };
        Texture = Rlgl.LoadTextureDepth(Pixels, Pixels, false);
        Rlgl.FramebufferAttach(_buffer, Texture, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
    }

    public uint Texture { get; }

    /// <summary>The size of a texel in the world.</summary>
    public float Texel { get; }

    /// <summary>The sun's view, without perspective.</summary>
    public Camera View { get; }

    public Matrix4x4 ViewProjection => View.View * View.Projection;

    /// <summary>From the world to the map: x, y and depth from 0 to 1, a little nearer so that no face shades itself.</summary>
    public Matrix4x4 Matrix => ViewProjection * Matrix4x4.CreateScale(0.5f) * Matrix4x4.CreateTranslation(0.5f, 0.5f, 0.49996f);

    /// <summary>Centres the map on a place, by whole texels only, so that edges stand still.</summary>
    public void LookAt(Vector3 place, Vector3 toSun)
    {
        View.Rotation = Maths.LookRotation(-toSun);
        var inView = Vector3.Transform(place, Quaternion.Inverse(View.Rotation));
        inView.X = MathF.Round(inView.X / Texel) * Texel;
        inView.Y = MathF.Round(inView.Y / Texel) * Texel;
        View.Position = Vector3.Transform(inView, View.Rotation) + toSun * (Depth * 0.6f);
    }

    public void Begin()
    {
        Rlgl.EnableFramebuffer(_buffer);
        Rlgl.Viewport(0, 0, Pixels, Pixels);
    }

    public void Dispose()
    {
        Rlgl.UnloadFramebuffer(_buffer);
        Rlgl.UnloadTexture(Texture);
    }
}
