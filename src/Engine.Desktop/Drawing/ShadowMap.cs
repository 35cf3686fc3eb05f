using System.Numerics;
using Raylib_cs;
using Skyline.Engine.Cameras;
using Skyline.Engine.Numerics;

namespace Skyline.Engine.Desktop.Drawing;

/// <summary>A picture of the distances from the sun, around a place that follows the camera in steps.</summary>
internal sealed class ShadowMap : IDisposable
{
    private const int Pixels = 2048;
    private const float HalfWidth = 110f;
    private const float Depth = 900f;

    private readonly uint _buffer = Rlgl.LoadFramebuffer();

    public ShadowMap()
    {
        Texture = Rlgl.LoadTextureDepth(Pixels, Pixels, false);
        Rlgl.FramebufferAttach(_buffer, Texture, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
    }

    public uint Texture { get; }

    /// <summary>The sun's view; without perspective.</summary>
    public Camera View { get; } = new()
    {
        FlatHalfHeight = HalfWidth,
        Size = new Vector2(Pixels),
        Near = 1f,
        Far = Depth,
    };

    /// <summary>From the world to the map: x, y and depth from 0 to 1.</summary>
    public Matrix4x4 Matrix => View.View * View.Projection * Matrix4x4.CreateScale(0.5f) * Matrix4x4.CreateTranslation(0.5f, 0.5f, 0.49995f);

    /// <summary>Centres the map on a place, moved by whole texels only, so that edges stand still.</summary>
    public void LookAt(Vector3 place, Vector3 toSun)
    {
        View.Rotation = Maths.LookRotation(-toSun);
        var inView = Vector3.Transform(place, Quaternion.Inverse(View.Rotation));
        var texel = 2f * HalfWidth / Pixels;
        inView.X = MathF.Round(inView.X / texel) * texel;
        inView.Y = MathF.Round(inView.Y / texel) * texel;
        View.Position = Vector3.Transform(inView, View.Rotation) + toSun * (Depth * 0.6f);
    }

    public void Begin()
    {
        Rlgl.EnableFramebuffer(_buffer);
        Rlgl.Viewport(0, 0, Pixels, Pixels);
        Rlgl.ClearScreenBuffers();
    }

    public void Dispose()
    {
        Rlgl.UnloadFramebuffer(_buffer);
        Rlgl.UnloadTexture(Texture);
    }
}
