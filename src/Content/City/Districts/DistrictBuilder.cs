/*
 * Makes the trigger boxes that tell which district a place belongs to, and the closed-off state of
 * one district. The locker holds a huge sphere collider and the canal wall as its child, so that
 * the wall appears and vanishes with it. Both the locker and its collider start switched off.
 */
using System.Numerics;
using Skyline.Content.City.Planning;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Units;
using Skyline.World.Districts;

namespace Skyline.Content.City.Districts;

/// <summary>Builds a volume for each district and the locker that closes Chinatown.</summary>
internal static class DistrictBuilder
{
    /// <summary>So large that its surface runs almost straight along the canal.</summary>
    private const float LockerRadius = 8000f;

    public static SceneObject Build(CityPlan plan, LayerTable layers)
    {
        var root = new SceneObject("Districts");
        foreach (var district in Enum.GetValues<District>())
        {
            var area = plan.AreaOf(district);
            var volume = new SceneObject($"{district} volume", root) { Layer = layers[WorldLayers.IgnoreRays] };
            volume.Add(new BoxCollider
            {
                Center = area.At(0f), Size = new Vector3(area.Width, CityPlan.Ceiling * 2f, area.Depth), IsTrigger = true,
            });
            volume.Add(new DistrictVolume(IdOf(district)));
        }

        var locker = new SceneObject($"{District.Chinatown} locker", root) { IsActive = false };
        // Puts the sphere's westernmost point on the district's western edge at z = 0. At 400
        // metres along the canal the surface has curved away by only about 10 metres.
        var center = new Vector3(plan.AreaOf(District.Chinatown).MinX + LockerRadius, 0f, 0f);
        locker.Add(new SphereCollider { Center = center, Radius = LockerRadius, IsEnabled = false });
        locker.Add(new DistrictLocker(IdOf(District.Chinatown)));
        CanalWall.Build(plan, layers).SetParent(locker);
        return root;
    }

    /// <summary>
    /// The enum member's name is the id, so renaming a member changes the id.
    /// </summary>
    private static DistrictId IdOf(District district) => new(district.ToString());
}
