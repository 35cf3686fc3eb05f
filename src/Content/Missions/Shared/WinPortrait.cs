using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Units;
using Skyline.World.Interaction;

namespace Skyline.Content.Missions.Shared;

/// <summary>The picture of a won mission that has no other: the hero's face before the city, wherever he stands.</summary>
/// <remarks>Its positions count from the hero's feet, with him looking along +z.</remarks>
internal sealed record WinPortrait() : WinShot(Camera: new(0.75f, 1.15f, 3.1f), Sight: new(-0.55f, 1.35f, 0f))
{
    /// <summary>Metres around the lens in which nothing may stand.</summary>
    private const float RoomAround = 0.9f;

    /// <summary>Metres before the middle of what a mission shows that may belong to it.</summary>
    private const float ThingSize = 3f;

    /// <summary>Metres behind the hero from which there is a city to see, and not just a wall.</summary>
    private const float Prospect = 45f;

    /// <summary>How many metres of such a view are worth as much as the sun in his face, and as one person or thing less in the way.</summary>
    private const float Sunlight = 25f;
    private const float InWay = 90f;

    /// <summary>Degrees from the middle of the picture to somebody who reaches into it.</summary>
    private const float HalfWidth = 55f;

    /// <summary>Degrees from the hero to somebody who shows in part behind him, and metres within which that is noticed.</summary>
    private const float BehindHero = 14f;
    private const float NoticedDistance = 9f;

    private const float EyeHeight = 1.6f;

    /// <summary>Of the hero: shins, hips and eyes.</summary>
    private static readonly float[] SeenHeights = [0.4f, 1f, EyeHeight];

    private static readonly float[] ProspectAngles = [-25f, 0f, 25f];

    /// <summary>Degrees from the middle of the picture, over its whole width.</summary>
    private static readonly float[] PictureAngles = [-36f, -24f, -12f, 0f, 12f, 24f, 36f];

    private static Runtime Runtime => Runtime.Current;

    /// <summary>Unlike the player's camera, it avoids what can be broken.</summary>
    private static LayerMask Obstacles => Runtime.Cameras.ObstacleLayers | Runtime.Physics.Layers.MaskOf(WorldLayers.DestroyableObject);

    /// <summary>Whether a camera has room for itself and sees all of a hero who stands there.</summary>
    public static bool IsFree(Vector3 stand, Vector3 camera)
    {
        // One that looks up from the ground needs no room below itself.
        var middle = camera with { Y = MathF.Max(camera.Y, stand.Y + RoomAround + 0.1f) };
        return !Runtime.Physics.CheckSphere(middle, RoomAround, Obstacles, withTriggers: false)
            && SeenHeights.All(height => IsSeen(stand + Maths.Up * height));

        bool IsSeen(Vector3 point) => MeasureRoom(point, camera - point, Vector3.Distance(camera, point)) == Vector3.Distance(camera, point);
    }

    /// <summary>Whether nothing hides a thing of the mission's from a camera that looks at its middle.</summary>
    public static bool Shows(Vector3 camera, Vector3 thing)
    {
        var distance = Vector3.Distance(camera, thing);
        return MeasureRoom(camera, thing - camera, distance) > distance - ThingSize;
    }

    /// <summary>Whither he has to look so that he is seen before as much of the city as there is; null where there is no room.</summary>
    public Quaternion? FindFacing(IUnit hero)
    {
        var ahead = Maths.LookRotation(hero.Body.Forward.Flat());
        var others = Runtime.Scenes.FindAll<UnitAnimator>()
            .Where(person => person != hero.Animator).Select(static person => person.Object.Position).ToArray();
        return OpenGround.Turns
            .Select(angle => ahead * Maths.Euler(0f, angle, 0f))
            .Where(facing => IsFree(hero.Body.Position, CameraFor(hero, facing)))
            .Select(static facing => (Quaternion?)facing)
            .MaxBy(facing => Rate(hero, facing!.Value, others));
    }

    public void Aim(SceneObject view, IUnit hero, Quaternion facing) =>
        view.SetPositionAndRotation(CameraFor(hero, facing), facing * Maths.LookRotation(Sight - Camera));

    /// <summary>From farther away for a large hero.</summary>
    private Vector3 CameraFor(IUnit hero, Quaternion facing) =>
        hero.Body.Position + Vector3.Transform(Camera * (hero.Stats.Preset?.CameraScale ?? 1f), facing);

    private float Rate(IUnit hero, Quaternion facing, Vector3[] others)
    {
        var (camera, eyes) = (CameraFor(hero, facing), hero.Body.Position + Maths.Up * EyeHeight);
        var way = Vector3.Transform(Sight - Camera, facing).Flat();
        var toHero = (hero.Body.Position - camera).Flat();
        return ProspectAngles.Sum(angle => MeasureRoom(eyes, Vector3.Transform(way, Maths.Euler(0f, angle, 0f)), Prospect))
            - Vector3.Dot(way.Normalized(), Runtime.Rendering.Daylight.SunDirection) * Sunlight
            - (others.Count(IsInWay) + MeasureCrowding(camera, way)) * InWay;

        bool IsInWay(Vector3 other)
        {
            var offset = (other - camera).Flat();
            return (offset.Length() < way.Length() + RoomAround && Maths.Angle(offset, way) < HalfWidth)
                || (offset.Length() < NoticedDistance && Maths.Angle(offset, toHero) < BehindHero);
        }
    }

    /// <summary>How much things as tall as a crate crowd the picture: 1 for each angle at which one is right before the lens.</summary>
    private static float MeasureCrowding(Vector3 camera, Vector3 way)
    {
        var ahead = way.Normalized() * NoticedDistance - Maths.Up * 0.5f;
        return PictureAngles.Sum(angle =>
            1f - MeasureRoom(camera, Vector3.Transform(ahead, Maths.Euler(0f, angle, 0f)), NoticedDistance) / NoticedDistance);
    }

    private static float MeasureRoom(Vector3 from, Vector3 way, float most) => Runtime.Physics.Raycast(
        from, way.Normalized(), most, Obstacles, out var thing, withTriggers: false) ? thing.Distance : most;
}
