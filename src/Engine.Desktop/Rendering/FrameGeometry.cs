using Skyline.Engine.Rendering;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>The geometry that all passes of a frame draw from: meshes, instance data and skinned vertices.</summary>
internal sealed class FrameGeometry(AsyncAssetBuilder builder) : IDisposable
{
    public AsyncAssetBuilder Builder { get; } = builder;

    public GpuResourceCache<Mesh, GpuMesh> Meshes { get; } = new(static m => new GpuMesh(m));

    public StreamBuffer<GpuInstance> Instances { get; } = new();

    public CpuSkinner Skinner { get; } = new();

    /// <summary>Resets the buffers before the views are culled.</summary>
    public void Begin()
    {
        Instances.Clear();
        Instances.Take(1)[GpuInstance.IdentityIndex] = GpuInstance.Identity;
        Skinner.BeginFrame();
    }

    /// <summary>Uploads the frame's buffers.</summary>
    public void Upload()
    {
        Instances.Upload();
        Skinner.Vertices.Upload();
    }

    /// <summary>Draws a batch with the bound shader.</summary>
    public void Draw(DrawBatch batch)
    {
        var mesh = Meshes[batch.Mesh];
        if (batch.FirstVertex is { } point)
        {
            mesh.DrawSkinned(Skinner.Vertices, point, Instances);
        }
        else
        {
            mesh.Draw(Instances, batch.First, batch.Count);
        }
    }

    public void Draw(ReadOnlySpan<DrawBatch> batches)
    {
        foreach (var batch in batches)
        {
            Draw(batch);
        }
    }

    /// <summary>Draws a mesh whose vertices are in world space.</summary>
    public void Draw(Mesh mesh) => Meshes[mesh].Draw(Instances, GpuInstance.IdentityIndex, 1);

    public void Dispose()
    {
        Meshes.Dispose();
        Instances.Dispose();
        Skinner.Dispose();
    }
}
