using System.Numerics;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>The patches of a cascade that are redrawn this frame, each with its shadow casters.</summary>
internal sealed class ShadowCasters(ShadowCascade field, Func<ViewCuller> makeSight)
{
    private readonly List<ViewCuller> _cullers = [];

    public List<ShadowPatch> Patches { get; } = [];

    public long Triangles => _cullers.Take(Patches.Count).Sum(static s => s.Triangles);

    /// <summary>Starts culling for a patch.</summary>
    public ViewCuller Begin(int patch, Vector3 eye)
    {
        if (patch == _cullers.Count)
        {
            _cullers.Add(makeSight());
        }

        _cullers[patch].Begin(field.ViewOf(Patches[patch].Ground), eye);
        return _cullers[patch];
    }

    /// <summary>Draws with the bound shader, either adding to the map or replacing it.</summary>
    public void Draw(ShadowMap map, ShaderProgram program, FrameGeometry geometry, bool clears)
    {
        for (var i = 0; i < Patches.Count; i++)
        {
            if (clears)
            {
                map.Clear(Patches[i].Pixels);
            }
            else
            {
                map.Begin(Patches[i].Pixels);
            }

            program.Set("ViewProjection", field.ViewOf(Patches[i].Ground));
            geometry.Draw(_cullers[i].Batches);
        }
    }
}
