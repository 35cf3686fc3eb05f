namespace Skyline.Engine.Desktop.Rendering;

/// <summary>Tells whether a graphics card draws the open window, or the processor in its place.</summary>
internal static class GpuInfo
{
    private static readonly string[] Substitutes = ["llvmpipe", "softpipe", "SwiftShader", "GDI Generic", "Basic Render"];

    public static bool IsThere() =>
        !Array.Exists(Substitutes, static name => OpenGl.RendererName.Contains(name, StringComparison.OrdinalIgnoreCase));
}
