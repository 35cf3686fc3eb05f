namespace Skyline.Engine.Desktop.Rendering;

/// <summary>Tells whether the window is rendered by a GPU or in software.</summary>
internal static class GpuInfo
{
    private static readonly string[] SoftwareRenderers = ["llvmpipe", "softpipe", "SwiftShader", "GDI Generic", "Basic Render"];

    public static bool HasGpu() =>
        !Array.Exists(SoftwareRenderers, static name => OpenGl.RendererName.Contains(name, StringComparison.OrdinalIgnoreCase));
}
