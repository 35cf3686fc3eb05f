using System.Numerics;
using Raylib_cs;
using Skyline.Engine.Rendering;
using Mesh = Skyline.Engine.Rendering.Mesh;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>Fills the background with sky, sun and clouds.</summary>
internal sealed class SkyPass(TextureCache textures) : IDisposable
{
    private readonly ShaderProgram _clear = new("sky.vert", "sky.frag");
    private readonly ShaderProgram _cloudy = new("sky.vert", "sky.frag", "CLOUDS");
    private readonly Mesh _dome = new MeshBuilder().Sphere(Vector3.Zero, new Vector3(100f), 12, 24).Build("Sky");

    public void Draw(Texture? clouds, WorldShaders shaders, FrameGeometry geometry)
    {
        shaders.Use(clouds is null ? _clear : _cloudy);
        if (clouds is not null)
        {
            Rlgl.EnableTexture(textures[clouds]);
        }

        Rlgl.DisableBackfaceCulling();
        geometry.Draw(_dome);
        Rlgl.EnableBackfaceCulling();
    }

    public void Dispose()
    {
        _clear.Dispose();
        _cloudy.Dispose();
    }
}
