using Skyline.Engine.Rendering;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>Holds what all passes of a frame draw from: the meshes, the places of all copies, and the bent bodies.</summary>
internal sealed class ThingDrawer(AsyncAssetBuilder workshop) : IDisposable
{
    public AsyncAssetBuilder Workshop { get; } = workshop;

    public CardCopies<Mesh, GpuMesh> Meshes { get; } = new(static m => new GpuMesh(m));

    public StreamBuffer<GpuInstance> Instances { get; } = new();

    public CpuSkinner Bodies { get; } = new();

    /// <summary>Forgets the last frame; then the views gather their things.</summary>
    public void Begin()
    {
        Instances.Clear();
        Instances.Take(1)[GpuInstance.PlainPlace] = GpuInstance.Plain;
        Bodies.BeginFrame();
    }

    /// <summary>Hands over all that was gathered.</summary>
    public void Upload()
    {
        Instances.Upload();
        Bodies.Points.Upload();
    }

    /// <summary>Draws a batch with the shader in use.</summary>
    public void Draw(DrawBatch batch)
    {
        var mesh = Meshes[batch.Mesh];
        if (batch.FirstPoint is { } point)
        {
            mesh.DrawBent(Bodies.Points, point, Instances);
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

    /// <summary>Draws a mesh whose points already lie in the world.</summary>
    public void Draw(Mesh mesh) => Meshes[mesh].Draw(Instances, GpuInstance.PlainPlace, 1);

    public void Dispose()
    {
        Meshes.Dispose();
        Instances.Dispose();
        Bodies.Dispose();
    }
}
