using Raylib_cs;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Rendering;

namespace Skyline.Engine.Desktop;

/// <summary>Copies what the window shows, and saves it as PNG files: at certain frames and on request.</summary>
internal sealed class ScreenCapture(IReadOnlyList<(int Frame, string File)> planned)
{
    private readonly List<string> _requested = [];

    public bool IsRequested => _requested.Count > 0;

    public static unsafe Texture Read()
    {
        var (width, height) = (Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        var pixels = Rlgl.ReadScreenPixels(width, height);
        var texture = new Texture("Screen", width, height, new ReadOnlySpan<byte>(pixels, width * height * 4).ToArray());
        Raylib.MemFree(pixels);
        return texture;
    }

    /// <summary>The next frame that is drawn will be saved.</summary>
    public void Request(string file) => _requested.Add(file);

    /// <summary>Writes the files that are due, once a frame is drawn.</summary>
    public void SaveFrame(long frame)
    {
        for (var i = 0; i < planned.Count; i++)
        {
            if (planned[i].Frame == frame)
            {
                Save(planned[i].File);
            }
        }

        _requested.ForEach(Save);
        _requested.Clear();
    }

    private static unsafe void Save(string file)
    {
        // The library can't write into every folder: on Windows it takes no letters beyond ASCII.
        var image = Raylib.LoadImageFromScreen();
        var size = 0;
        using var type = ".png".ToUtf8Buffer();
        var png = Raylib.ExportImageToMemory(image, type.AsPointer(), &size);
        Raylib.UnloadImage(image);
        try
        {
            File.WriteAllBytes(file, new ReadOnlySpan<byte>(png, size));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The screenshot {file} could not be written: {error.Message}");
        }

        Raylib.MemFree(png);
    }
}
