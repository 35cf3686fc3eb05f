/*
 * Makes a mesh's copy when it is first asked for and returns the same one from then on.
 */
using Skyline.Engine.Drawing;

namespace Skyline.Engine.Desktop.Drawing;

/// <summary>Keeps each mesh's copy on the graphics card.</summary>
internal sealed class MeshStore : IDisposable
{
    /// <summary>
    /// Owns the copies. None is taken out singly, so a mesh and its copy stay until Dispose.
    /// </summary>
    private readonly Dictionary<Mesh, GpuMesh> _meshes = [];

    public GpuMesh this[Mesh mesh]
    {
        get
        {
            if (!_meshes.TryGetValue(mesh, out var copy))
            {
                copy = new GpuMesh(mesh);
                _meshes.Add(mesh, copy);
            }

            return copy;
        }
    }

    public void Dispose()
    {
        foreach (var mesh in _meshes.Values)
        {
            mesh.Dispose();
        }
    }
}
