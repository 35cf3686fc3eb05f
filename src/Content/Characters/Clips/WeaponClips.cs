/*
 * Builds the clips for aiming, shooting, striking, throwing and picking up from three base poses,
 * each made by a method that takes the time of the key. Aiming serves the pistol, Shouldered the
 * rifle and Armed whatever is held in one hand. The action clips leave their base pose for a few
 * keys of their own and come back to it at the end, which lets one clip follow another without a
 * jump. Events such as "check4Hit" lie at or close to the key of the blow or shot, so the two have
 * to be retimed together.
 */
using Skyline.Content.Combat.Weapons;
using Skyline.Engine.Animation.Authoring;

namespace Skyline.Content.Characters.Clips;

/// <summary>Weapons in hand: holding, aiming, shooting, swinging and throwing.</summary>
public static class WeaponClips
{
    /// <summary>
    /// The front foot of the three base poses. Clips that step further, such as SwingClub with
    /// 0.42, plant a new leg instead of changing this one.
    /// </summary>
    private static readonly Leg LeadFoot = Leg.Planted(0.06f, 0.20f);
    /// <summary>
    /// Clips vary this foot by "with", which makes a copy, so lifting the heel to 40 in a blow
    /// leaves the shared stance as it is.
    /// </summary>
    private static readonly Leg RearFoot = Leg.Planted(0.08f, -0.22f) with { Turn = 40f, Heel = 6f };

    /// <summary>A pistol in both hands, straight ahead.</summary>
    public static KeyframeClip AimPistol => Aim("AimPistol", 0f);

    /// <summary>
    /// The slope is a tangent-like ratio and not an angle in degrees; Aiming scales it separately
    /// for waist, head and hands.
    /// </summary>
    public static KeyframeClip AimPistolUp => Aim("AimPistolUp", 0.62f);

    /// <summary>
    /// The same size of slope as AimPistolUp with the sign turned, so the two lie evenly around the
    /// level aim.
    /// </summary>
    public static KeyframeClip AimPistolDown => Aim("AimPistolDown", -0.62f);

    /// <summary>The recoil throws hands and shoulders back.</summary>
    public static KeyframeClip ShootPistol => new("ShootPistol", 0.4f)
    {
        Overlap = -0.01f,
        Events = [new(0.03f, "shoot"), new(0.03f, "ShootEffects"), new(0.03f, "check4Hit")],
        Keys =
        [
            Aiming(0f, 0f),
            new(0.05f)
            {
                IsSharp = true, Waist = new(-5f, 0f, 0f), RightArm = new(-0.22f, 0.16f, 0.72f) { Grip = 0.8f, Wrist = -22f },
                LeftArm = new(-0.22f, 0.12f, 0.70f) { Grip = 0.8f },
            },
            Aiming(0.28f, 0f),
            Aiming(0.4f, 0f),
        ],
    };

    /// <summary>
    /// Shouldered stands at both 0 and 0.09 so that the rifle is still until the shot at 0.10;
    /// without the second key it would already drift toward the recoil. The sharp key at 0.13 pulls
    /// the right hand back from 0.28 to 0.18 and tips the waist from 8 to -8. The pose is restored
    /// by 0.34 and held to the end.
    /// </summary>
    public static KeyframeClip ShootRifle => new("ShootRifle", 0.5f)
    {
        Overlap = -0.01f,
        Events = [new(0.10f, "shoot"), new(0.10f, "ShootEffects"), new(0.10f, "check4Hit")],
        Keys =
        [
            Shouldered(0f),
            Shouldered(0.09f),
            new(0.13f)
            {
                IsSharp = true, Pelvis = new(0f, 32f, 0f), Waist = new(-8f, 20f, 0f), Look = new(-4f, 0f, 0f),
                RightArm = new(-0.10f, 0.02f, 0.18f) { Elbow = new(1f, -0.2f, -0.6f), Grip = 0.8f },
                LeftArm = new(-0.34f, 0.12f, 0.64f) { Grip = 0.7f, Roll = -40f },
            },
            Shouldered(0.34f),
            Shouldered(0.5f),
        ],
    };

    /// <summary>A bat or a pipe from over the right shoulder down across.</summary>
    public static KeyframeClip SwingClub => new("SwingClub", 0.8f)
    {
        Events = [new(0.36f, "check4Hit")],
        InterruptibleFrom = 0.58f,
        Overlap = 0.035f,
        Keys =
        [
            Armed(0f),
            new(0.22f)
            {
                Hips = new(0.03f, -0.10f, -0.08f), Pelvis = new(2f, 46f, 0f), Waist = new(-10f, 36f, -6f), Look = new(2f, 0f, 0f),
                RightArm = new(0.50f, 0.38f, -0.40f) { Elbow = new(1f, -0.2f, -0.4f), Grip = 1f, Wrist = -20f },
                LeftArm = new(-0.05f, -0.15f, 0.55f) { Grip = 0.4f }, RightLeg = RearFoot with { Heel = 0f },
            },
            new(0.36f)
            {
                IsSharp = true, Hips = new(-0.02f, -0.20f, 0.16f), Pelvis = new(10f, -18f, 0f), Waist = new(26f, -28f, 6f),
                Look = new(6f, 0f, 0f),
                RightArm = new(-0.18f, -0.16f, 0.90f) { Grip = 1f, Roll = 70f }, LeftArm = new(0.35f, -0.65f, -0.15f) { Grip = 0.4f },
                LeftLeg = Leg.Planted(0.06f, 0.42f), RightLeg = RearFoot with { Heel = 40f, Turn = 10f },
            },
            new(0.48f)
            {
                Pelvis = new(12f, -32f, 0f), Waist = new(30f, -44f, 6f),
                RightArm = new(-0.62f, -0.62f, 0.20f) { Grip = 1f, Roll = 90f },
            },
            Armed(0.8f),
        ],
    };

    /// <summary>Both hands bring something heavy down from overhead.</summary>
    public static KeyframeClip SmashDown => new("SmashDown", 1.05f)
    {
        Events = [new(0.48f, "check4Hit")],
        InterruptibleFrom = 0.8f,
        Overlap = 0.04f,
        Keys =
        [
            Armed(0f),
            new(0.32f)
            {
                Hips = new(0f, 0.01f, -0.06f), Pelvis = new(-8f, 10f, 0f), Waist = new(-26f, 0f, 0f), Look = new(4f, 0f, 0f),
                Arms = new(-0.14f, 0.66f, -0.26f) { Elbow = new(1f, 0.3f, 0.5f), Grip = 1f },
                LeftLeg = LeadFoot with { Heel = 20f }, RightLeg = RearFoot,
            },
            new(0.48f)
            {
                IsSharp = true, Hips = new(0f, -0.34f, 0.10f), Pelvis = new(26f, 0f, 0f), Waist = new(54f, 0f, 0f), Look = new(24f, 0f, 0f),
                Arms = new(-0.16f, -0.55f, 0.78f) { Grip = 1f, Roll = 30f }, LeftLeg = Leg.Planted(0.10f, 0.38f),
                RightLeg = RearFoot with { Heel = 40f },
            },
            new(0.66f)
            {
                Hips = new(0f, -0.31f, 0.09f), Waist = new(48f, 0f, 0f), Arms = new(-0.16f, -0.50f, 0.74f) { Grip = 1f, Roll = 30f },
            },
            Armed(1.05f),
        ],
    };

    /// <summary>Overhand, with the whole side behind it.</summary>
    public static KeyframeClip Throw => new("Throw", 0.75f)
    {
        Events = [new(0.34f, "throw")],
        InterruptibleFrom = 0.5f,
        Overlap = 0.035f,
        Keys =
        [
            Armed(0f),
            new(0.20f)
            {
                Hips = new(0.02f, -0.12f, -0.12f), Pelvis = new(-4f, 52f, 0f), Waist = new(-14f, 30f, -8f), Look = new(-4f, 0f, 0f),
                RightArm = new(0.55f, 0.18f, -0.50f) { Elbow = new(0.5f, -1f, 0f), Grip = 0.9f, Wrist = -30f },
                LeftArm = new(0f, 0.22f, 0.85f) { Grip = 0.1f }, LeftLeg = Leg.Planted(0.04f, 0.30f, 0.08f) with { Heel = -10f },
                RightLeg = RearFoot,
            },
            new(0.34f)
            {
                IsSharp = true, Hips = new(0f, -0.12f, 0.16f), Pelvis = new(8f, -14f, 0f), Waist = new(22f, -30f, 8f),
                Look = new(2f, 0f, 0f),
                RightArm = new(0.05f, 0.34f, 0.92f) { Grip = 0f, Roll = 80f, Wrist = 20f },
                LeftArm = new(0.30f, -0.75f, -0.10f) { Grip = 0.5f },
                LeftLeg = Leg.Planted(0.05f, 0.44f), RightLeg = RearFoot with { Heel = 44f, Turn = 10f },
            },
            new(0.46f) { Waist = new(34f, -44f, 8f), RightArm = new(-0.40f, -0.58f, 0.55f) { Grip = 0.2f, Roll = 80f } },
            Armed(0.75f),
        ],
    };

    /// <summary>
    /// The hand is open at the lowest point, at 0.34 s, and closed by 0.44. "pickUp" fires between
    /// them at 0.36, so the item changes hands while the fingers are down there. The clip ends in
    /// Armed, ready for a blow or a throw.
    /// </summary>
    public static KeyframeClip PickUp => new("PickUp", 0.8f)
    {
        Events = [WeaponSounds.Reload.At(0.36f), new(0.36f, "pickUp")],
        InterruptibleFrom = 0.55f,
        ClampsToGround = true,
        Keys =
        [
            new(0f) { Hips = new(0f, -0.02f, 0f), LeftLeg = LeadFoot, RightLeg = RearFoot },
            new(0.34f)
            {
                Hips = new(0f, -0.52f, -0.06f), Pelvis = new(32f, 0f, 0f), Waist = new(36f, -14f, 0f), Look = new(40f, 0f, 0f),
                RightArm = new(0f, -0.85f, 0.42f) { Grip = 0f }, LeftArm = new(0.20f, -0.30f, 0.40f),
                LeftLeg = LeadFoot with { Turn = 20f }, RightLeg = RearFoot with { Heel = 48f },
            },
            new(0.44f) { RightArm = new(0f, -0.82f, 0.40f) { Grip = 1f }, Hips = new(0f, -0.50f, -0.06f) },
            Armed(0.8f),
        ],
    };

    /// <summary>
    /// The second key, at half of the 1.6 s loop, raises the hips from -0.07 to -0.055 and changes
    /// nothing else, which reads as breathing without moving the aim.
    /// </summary>
    private static KeyframeClip Aim(string name, float slope) => new(name, 1.6f)
    {
        Loops = true,
        Overlap = 0.04f,
        Keys = [Aiming(0f, slope), Aiming(0.8f, slope) with { Hips = new(0f, -0.055f, 0f) }],
    };

    /// <summary>
    /// Slope 0 aims level and a positive one upward. At 0.62 the waist is at -9.64, the look at
    /// -23.56 and the right hand at height 0.578 and reach 0.758. The squared term shortens the
    /// reach equally for up and down, so the hand stays about 0.95 from its origin instead of
    /// stretching the arm as it rises. The left hand sits 0.04 lower and nearer, under the grip.
    /// </summary>
    private static PoseKey Aiming(float time, float slope) => new(time)
    {
        Hips = new(0f, -0.07f, 0f),
        Pelvis = new(4f, 8f, 0f),
        Waist = new(4f - slope * 22f, -4f, 0f),
        Look = new(-slope * 38f, 0f, 0f),
        RightArm = new(-0.24f, slope * 0.9f + 0.02f, 0.95f - slope * slope * 0.5f) { Grip = 0.8f, Roll = 10f },
        LeftArm = new(-0.24f, slope * 0.9f - 0.02f, 0.91f - slope * slope * 0.5f) { Grip = 0.8f, Roll = -10f },
        LeftLeg = LeadFoot,
        RightLeg = RearFoot,
    };

    /// <summary>
    /// Used only by ShootRifle, whose recoil key is written as offsets from these numbers in
    /// effect, so a change to the arms here calls for the same change there.
    /// </summary>
    private static PoseKey Shouldered(float time) => new(time)
    {
        Hips = new(0f, -0.09f, 0.04f),
        Pelvis = new(6f, 30f, 0f),
        Waist = new(8f, 14f, 0f),
        Look = new(4f, 0f, -8f),
        RightArm = new(-0.10f, -0.05f, 0.28f) { Elbow = new(1f, -0.2f, -0.3f), Grip = 0.8f },
        LeftArm = new(-0.34f, 0f, 0.72f) { Grip = 0.7f, Roll = -40f },
        LeftLeg = LeadFoot,
        RightLeg = RearFoot,
    };

    /// <summary>
    /// First and last pose of SwingClub, SmashDown and Throw and the last of PickUp. A change here
    /// shifts the start of three clips and the end of four.
    /// </summary>
    private static PoseKey Armed(float time) => new(time)
    {
        Hips = new(0f, -0.09f, 0f),
        Pelvis = new(4f, 18f, 0f),
        Waist = new(8f, -6f, 0f),
        Look = new(2f, 0f, 0f),
        RightArm = new(0.22f, -0.52f, 0.26f) { Elbow = new(0.7f, -0.6f, -0.8f), Grip = 1f },
        LeftArm = new(0.05f, -0.30f, 0.46f) { Grip = 0.6f },
        LeftLeg = LeadFoot,
        RightLeg = RearFoot,
    };
}
