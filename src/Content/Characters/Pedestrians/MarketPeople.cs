using System.Numerics;
using Skyline.Content.City.Planning;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;

namespace Skyline.Content.Characters.Pedestrians;

/// <summary>The people at the market's stalls: still figures, drawn as instances of a few posed pedestrians.</summary>
internal static class MarketPeople
{
    /// <summary>The number of different figures, each of which costs a draw call.</summary>
    private const int Count = 12;

    private static readonly (IClipSource Clip, float Time)[] Poses =
    [
        (ActingClips.Talk, 0.5f), (ActingClips.Listen, 0.6f), (ActingClips.Point, 0.5f), (ActingClips.Confide, 0.8f),
        (ActingClips.Shrug, 0.4f), (ActingClips.Listen, 0.2f), (ActingClips.Talk, 0.9f), (ActingClips.Carry, 0.4f),
    ];

    public static SceneObject Build(CityPlan plan, Cast cast)
    {
        var (root, bodies) = (new SceneObject("Market people"), new Dictionary<int, (MeshLods, Material)>());
        var people = root.Add<InstanceSet>();
        foreach (var person in plan.Props.Where(static prop => prop.Kind == PropKind.Person))
        {
            var who = person.Variant % Count;
            if (!bodies.TryGetValue(who, out var body))
            {
                bodies.Add(who, body = Dress(cast, who));
            }

            people.Add(body.Item1, body.Item2, Matrix4x4.CreateRotationY(person.Heading * Maths.DegreesToRadians)
                * Matrix4x4.CreateTranslation(person.Position), Color.White);
        }

        return root;
    }

    private static (MeshLods, Material) Dress(Cast cast, int who)
    {
        var (model, (clip, time)) = (cast.Pedestrians[who, District.Chinatown], Poses[who % Poses.Length]);
        var pose = new Pose(model.Skeleton);
        cast.Common.Clips[clip].Sample(pose, time);
        return (cast.Pedestrians.BodyOf(who).Levels.Change(pose.Freeze), model.Material);
    }
}
