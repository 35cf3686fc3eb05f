using System.Numerics;
using Raylib_cs;
using Skyline.Engine.Rendering;
using Mesh = Skyline.Engine.Rendering.Mesh;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>Fills what nothing stands before with sky, sun and clouds.</summary>
internal sealed class SkyPass(TextureCache pictures) : IDisposable
{
    private readonly ShaderProgram _clear = new("sky.vert", "sky.frag");
    private readonly ShaderProgram _cloudy = new("sky.vert", "sky.frag", "CLOUDS");
    private readonly Mesh _dome = new MeshBuilder().Sphere(Vector3.Zero, new Vector3(100f), 12, 24).Build("Sky");

    public void Draw(Texture? clouds, SurfaceShaders shaders, ThingDrawer things)
    {
        shaders.Use(clouds is null ? _clear : _cloudy);
        if (clouds is not null)
        {
            Rlgl.EnableTexture(pictures[clouds]);
        }

        Rlgl.DisableBackfaceCulling();
        things.Draw(_dome);
        Rlgl.EnableBackfaceCulling();
    }

    public void Dispose()
    {
        _clear.Dispose();
        _cloudy.Dispose();
    }
}
