using System.Numerics;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>The patches of a field that are drawn in this frame, each with the things that the sun sees there.</summary>
internal sealed class ShadowCasters(ShadowField field, Func<ViewCuller> makeSight)
{
    private readonly List<ViewCuller> _sights = [];

    public List<ShadowPatch> Patches { get; } = [];

    public long Triangles => _sights.Take(Patches.Count).Sum(static s => s.Triangles);

    /// <summary>Starts the gathering for a patch.</summary>
    public ViewCuller Begin(int patch, Vector3 eye)
    {
        if (patch == _sights.Count)
        {
            _sights.Add(makeSight());
        }

        _sights[patch].Begin(field.See(Patches[patch].Ground), eye);
        return _sights[patch];
    }

    /// <summary>Draws with the shader in use, either over what the map holds or in its place.</summary>
    public void Draw(ShadowMap map, ShaderProgram program, ThingDrawer things, bool clears)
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

            program.Set("ViewProjection", field.See(Patches[i].Ground));
            things.Draw(_sights[i].Batches);
        }
    }
}
