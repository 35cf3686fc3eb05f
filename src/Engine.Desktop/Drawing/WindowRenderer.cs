/*
 * Draws each canvas of the window system in the order of its list, with one shader and a matrix
 * that depends on whether the canvas stands in the world or on the screen. Buffers are made at a
 * canvas's first drawing, follow its paint each time and are freed once the canvas has left the
 * list.
 */
using System.Numerics;
using Raylib_cs;
using Skyline.Engine.Cameras;
using Skyline.Engine.Windows;

namespace Skyline.Engine.Desktop.Drawing;

/// <summary>Draws what the game's windows have painted: boards in the world, then the screen's own.</summary>
internal sealed class WindowRenderer(PictureStore pictures) : IDisposable
{
    private readonly ShaderProgram _program = new("window.vert", "window.frag");
    /// <summary>
    /// Owned here: an entry leaves only through ForgetGone, or is freed by Dispose.
    /// </summary>
    private readonly Dictionary<IPaintedCanvas, CanvasBuffers> _buffers = [];
    private readonly List<IPaintedCanvas> _gone = [];

    public void Draw(WindowSystem windows, Camera camera)
    {
        Rlgl.DisableBackfaceCulling();
        // Without the depth test the order of drawing alone decides what covers what.
        Rlgl.DisableDepthTest();
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.Alpha);
        _program.Use();
        _program.SetSlot("Picture", 0);
        // On the screen places are pixels from the upper left corner.
        var size = windows.ScreenSize;
        // For 1920 by 1080, pixel (0, 0) lands at (-1, 1), (960, 540) at (0, 0) and (1920, 1080)
        // at (1, -1); the minus turns y upward.
        var toScreen = new Matrix4x4(2f / size.X, 0f, 0f, 0f, 0f, -2f / size.Y, 0f, 0f, 0f, 0f, 1f, 0f, -1f, 1f, 0f, 1f);
        foreach (var canvas in windows.Canvases)
        {
            _program.Set("ToPicture", canvas.IsInWorld ? canvas.World * camera.View * camera.Projection : toScreen);
            Draw(canvas);
        }

        Rlgl.DisableVertexArray();
        Rlgl.EnableBackfaceCulling();
        ForgetGone(windows);
    }

    public void Dispose()
    {
        _program.Dispose();
        foreach (var buffers in _buffers.Values)
        {
            buffers.Dispose();
        }
    }

    private void Draw(IPaintedCanvas canvas)
    {
        if (!_buffers.TryGetValue(canvas, out var buffers))
        {
            buffers = new CanvasBuffers();
            _buffers.Add(canvas, buffers);
        }

        // Must precede the batches, which are drawn from these buffers.
        buffers.Follow(canvas.Paint);
        foreach (ref readonly var batch in canvas.Paint.Batches)
        {
            Rlgl.EnableTexture(pictures[batch.Picture]);
            buffers.Draw(batch);
        }
    }

    private void ForgetGone(WindowSystem windows)
    {
        // Each listed canvas has just been given its entry, so only a larger count can mean
        // leftovers.
        if (_buffers.Count <= windows.Canvases.Count)
        {
            return;
        }

        // Collected first, so that the dictionary is not changed while its keys are being read.
        _gone.AddRange(_buffers.Keys.Except(windows.Canvases));
        foreach (var canvas in _gone)
        {
            _buffers.Remove(canvas, out var buffers);
            buffers!.Dispose();
        }

        _gone.Clear();
    }
}
