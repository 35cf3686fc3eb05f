using System.Numerics;
using Raylib_cs;
using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;
using Camera = Skyline.Engine.Cameras.Camera;
using Color = Skyline.Engine.Core.Numerics.Color;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>Renders lines, trails, particles, sprites and blob shadows over the opaque pass, back to front.</summary>
internal sealed class EffectRenderer : IDisposable
{
    /// <summary>Indices have 16 bits.</summary>
    private const int MaxQuads = 16_383;
    private const int VertexSize = 36;

    private readonly TextureCache _textures;
    private readonly ShaderProgram _program = new("effect.vert", "effect.frag");
    private readonly EffectQuads _quads = new();
    private readonly List<(Effect Effect, float Distance, int Index)> _order = [];
    private readonly List<(Texture? Texture, bool IsOnTop, int First, int Count)> _batches = [];
    private readonly Texture _white = new TexturePainter(new Texture("White", 1, 1)).Fill(Color.White).Texture;
    private readonly uint _array = Rlgl.LoadVertexArray();
    private readonly uint _indices;
    private uint _vertices;
    private int _capacity;

    public unsafe EffectRenderer(TextureCache textures)
    {
        _textures = textures;
        var indices = new ushort[MaxQuads * 6];
        for (var i = 0; i < MaxQuads; i++)
        {
            ReadOnlySpan<int> corners = [0, 1, 2, 0, 2, 3];
            for (var k = 0; k < 6; k++)
            {
                indices[i * 6 + k] = (ushort)(i * 4 + corners[k]);
            }
        }

        Rlgl.EnableVertexArray(_array);
        fixed (ushort* data = indices)
        {
            _indices = Rlgl.LoadVertexBufferElement(data, indices.Length * sizeof(ushort), false);
        }

        Rlgl.DisableVertexArray();
    }

    /// <summary>Builds all quads for a camera and uploads them.</summary>
    public unsafe void Gather(RenderScene lists, Camera camera)
    {
        _quads.Begin(camera);
        _order.Clear();
        _batches.Clear();
        foreach (var effect in lists.Effects)
        {
            if (effect.IsVisible && camera.Layers.Contains(effect.Object.Layer))
            {
                _order.Add((effect, Vector3.Dot(effect.Object.Position - camera.Position, camera.Forward), _order.Count));
            }
        }

        // The layers of one object are equally far, and keep their order.
        _order.Sort(static (a, b) => a.Effect.IsOnTop != b.Effect.IsOnTop ? a.Effect.IsOnTop.CompareTo(b.Effect.IsOnTop)
            : a.Distance != b.Distance ? b.Distance.CompareTo(a.Distance)
            : a.Index.CompareTo(b.Index));
        foreach (var (effect, _, _) in _order)
        {
            Add(effect);
        }

        fixed (EffectVertex* data = _quads.Vertices)
        {
            Upload(data, _quads.Vertices.Length);
        }
    }

    /// <summary>Renders into the world's target, using its depth buffer.</summary>
    public unsafe void Draw(in Matrix4x4 viewProjection)
    {
        if (_batches.Count == 0)
        {
            return;
        }

        // Must come first: the library unbinds the shader when it changes the blend mode.
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.EnableColorBlend();
        _program.Use();
        _program.Set("ViewProjection", viewProjection);
        _program.SetSlot(MaterialValues.MainTexture, 0);
        Rlgl.DisableDepthMask();
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableVertexArray(_array);
        Rlgl.EnableVertexBuffer(_vertices);
        foreach (var (texture, isOnTop, first, count) in _batches)
        {
            if (isOnTop)
            {
                Rlgl.DisableDepthTest();
            }

            Rlgl.EnableTexture(_textures[texture ?? _white]);
            Attribute(0, 3, first * VertexSize);
            Attribute(1, 2, first * VertexSize + 12);
            Attribute(2, 4, first * VertexSize + 20);
            Rlgl.DrawVertexArrayElements(0, Math.Min(count / 4, MaxQuads) * 6, null);
        }

        Rlgl.EnableDepthTest();
        Rlgl.EnableBackfaceCulling();
        Rlgl.EnableDepthMask();
        Rlgl.DisableColorBlend();

        static void Attribute(uint slot, int size, int offset)
        {
            Rlgl.SetVertexAttribute(slot, size, Rlgl.FLOAT, false, VertexSize, offset);
            Rlgl.EnableVertexAttribute(slot);
        }
    }

    public void Dispose()
    {
        _program.Dispose();
        Rlgl.UnloadVertexArray(_array);
        Rlgl.UnloadVertexBuffer(_indices);
        Rlgl.UnloadVertexBuffer(_vertices);
    }

    /// <summary>Consecutive quads with one texture share a draw call.</summary>
    private void Add(Effect effect)
    {
        var first = _quads.Vertices.Length;
        effect.Draw(_quads);
        var count = _quads.Vertices.Length - first;
        if (count == 0)
        {
            return;
        }

        if (_batches.Count > 0 && _batches[^1] is var last && last.Texture == effect.Texture && last.IsOnTop == effect.IsOnTop)
        {
            _batches[^1] = last with { Count = last.Count + count };
        }
        else
        {
            _batches.Add((effect.Texture, effect.IsOnTop, first, count));
        }
    }

    private unsafe void Upload(EffectVertex* data, int count)
    {
        if (count > _capacity)
        {
            Rlgl.UnloadVertexBuffer(_vertices);
            _capacity = count * 2;
            _vertices = Rlgl.LoadVertexBuffer(null, _capacity * VertexSize, true);
        }

        if (count > 0)
        {
            Rlgl.UpdateVertexBuffer(_vertices, data, count * VertexSize, 0);
        }
    }
}
