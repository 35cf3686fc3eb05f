using System.Numerics;
using Raylib_cs;
using Skyline.Engine.Cameras;
using Skyline.Engine.Rendering;
using Skyline.Engine.Ui;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>Renders the UI's draw lists: world-space canvases, then screen-space ones.</summary>
internal sealed class UiRenderer(TextureCache textures) : IDisposable
{
    private readonly ShaderProgram _program = new("window.vert", "window.frag");
    private readonly Dictionary<IRenderedCanvas, CanvasBuffers> _buffers = [];
    private readonly List<IRenderedCanvas> _gone = [];
    private readonly List<(IRenderedCanvas Canvas, float Distance)> _worldCanvases = [];

    /// <summary>Draws the world-space canvases of a camera, using its depth buffer.</summary>
    public void DrawInWorld(UiSystem ui, Camera camera)
    {
        _worldCanvases.Clear();
        for (var i = 0; i < ui.Canvases.Count; i++)
        {
            var canvas = ui.Canvases[i];
            if (canvas.IsInWorld && camera.Layers.Contains(canvas.Layer))
            {
                _worldCanvases.Add((canvas, Vector3.Dot(canvas.World.Translation - camera.Position, camera.Forward)));
            }
        }

        if (_worldCanvases.Count == 0)
        {
            return;
        }

        Begin();
        Rlgl.DisableDepthMask();
        _worldCanvases.Sort(static (a, b) => b.Distance.CompareTo(a.Distance));
        foreach (var (canvas, _) in _worldCanvases)
        {
            if (canvas.IsDepthTested)
            {
                Rlgl.EnableDepthTest();
            }
            else
            {
                Rlgl.DisableDepthTest();
            }

            Draw(canvas, canvas.World * camera.View * camera.Projection);
        }

        Rlgl.EnableDepthMask();
        Rlgl.EnableDepthTest();
        End();
    }

    public void DrawOnScreen(UiSystem ui)
    {
        Begin();
        Rlgl.DisableDepthTest();
        // Screen coordinates are pixels from the upper left corner.
        var size = ui.ScreenSize;
        var toScreen = new Matrix4x4(2f / size.X, 0f, 0f, 0f, 0f, -2f / size.Y, 0f, 0f, 0f, 0f, 1f, 0f, -1f, 1f, 0f, 1f);
        for (var i = 0; i < ui.Canvases.Count; i++)
        {
            if (ui.Canvases[i] is { IsInWorld: false } canvas)
            {
                Draw(canvas, toScreen);
            }
        }

        End();
        ForgetGone(ui);
    }

    public void Dispose()
    {
        _program.Dispose();
        foreach (var buffers in _buffers.Values)
        {
            buffers.Dispose();
        }
    }

    private void Begin()
    {
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.Alpha);
        _program.Use();
        _program.SetSlot(MaterialValues.MainTexture, 0);
    }

    private static void End()
    {
        Rlgl.DisableVertexArray();
        Rlgl.EnableBackfaceCulling();
    }

    private void Draw(IRenderedCanvas canvas, in Matrix4x4 toClipSpace)
    {
        _program.Set("ToClipSpace", toClipSpace);
        if (!_buffers.TryGetValue(canvas, out var buffers))
        {
            buffers = new CanvasBuffers();
            _buffers.Add(canvas, buffers);
        }

        buffers.Update(canvas.DrawList);
        foreach (ref readonly var batch in canvas.DrawList.Batches)
        {
            Rlgl.EnableTexture(textures[batch.Texture]);
            buffers.Draw(batch);
        }
    }

    private void ForgetGone(UiSystem ui)
    {
        if (_buffers.Count <= ui.Canvases.Count)
        {
            return;
        }

        _gone.AddRange(_buffers.Keys.Except(ui.Canvases));
        foreach (var canvas in _gone)
        {
            _buffers.Remove(canvas, out var buffers);
            buffers!.Dispose();
        }

        _gone.Clear();
    }
}
