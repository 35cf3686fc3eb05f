using System.Numerics;
using Skyline.Content.Combat.Breakables;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Services.Audio;
using Skyline.Units;
using Skyline.World.Cars;

namespace Skyline.Content.Missions.Chases;

/// <summary>Something on a fleeing car that comes off, and what trickles out of it.</summary>
public sealed record LoosePart(MeshLods Mesh, Vector3 Position, ParticleSettings? Trickle = null);

/// <summary>Pieces that a fleeing car loses one after another while it is held back, or all at once as a wreck.</summary>
internal sealed class LooseParts(CarController car, IReadOnlyList<SceneObject> parts) : Component
{
    /// <summary>So much more of the car's speed has to be held back for each piece.</summary>
    private const float ForcePerPart = 0.18f;

    /// <summary>Seconds for which a piece lies there: what comes off last is still seen beside the stopped car.</summary>
    private const float Lifetime = 10f;

    private int _lost;

    public static void AddTo(CarController car, IEnumerable<LoosePart> parts, Material paint) =>
        car.Object.Add(new LooseParts(car, [.. parts.Select(part => Build(part, car.Object, paint))]));

    public static SceneObject Build(LoosePart part, SceneObject parent, Material paint)
    {
        var piece = new SceneObject("Loose part", parent) { LocalPosition = part.Position };
        piece.Add(new MeshRenderer(part.Mesh, paint) { OutlineWidth = 0.014f });
        if (part.Trickle is { } trickle)
        {
            piece.Add(new ParticleEffect(trickle));
        }

        return piece;
    }

    protected override void OnFrame()
    {
        while (_lost < parts.Count && car.State.StopForce > ForcePerPart * (_lost + 1))
        {
            TearOff(parts[_lost++]);
        }
    }

    private void TearOff(SceneObject piece)
    {
        GlobalAudioPlayer.PlaySFXAtPosition(ChaseSounds.TearOff.Key, piece.Position);

        // Debris scatters from its origin: here from ahead of the piece, and below it.
        var debris = Runtime.Scenes.Add(new SceneObject("Torn off"));
        debris.Position = piece.Position + Object.Forward * 0.8f - Maths.Up * 0.9f;
        piece.SetParent(debris);
        piece.Layer = UnitUtils.DebrisLayer;
        var bounds = piece.Require<MeshRenderer>().Lods.Finest.Bounds;
        piece.Add(new BoxCollider { Center = bounds.Center, Size = bounds.Size });
        piece.Add(new PhysicsBody { Mass = 20f });
        debris.Add(new Debris { Lifetime = Lifetime });
    }
}
