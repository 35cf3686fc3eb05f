using Skyline.Content.Characters.Clips;
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;
using Skyline.Presentation.Animation;

namespace Skyline.Content.Characters.Townsfolk;

/// <summary>What townsfolk do while they wait for a hero, and when one has helped.</summary>
internal static class TownsfolkClips
{
    /// <summary>The bool parameter without which <see cref="Speak"/> ends.</summary>
    public const string IsSpeaking = "IsSpeaking";

    public static readonly TriggerId Beckon = new("TownsfolkBeckon");
    public static readonly TriggerId Speak = new("TownsfolkSpeak");
    public static readonly TriggerId Search = new("TownsfolkSearch");
    public static readonly TriggerId Despair = new("TownsfolkDespair");
    public static readonly TriggerId Rejoice = new("TownsfolkRejoice");
    public static readonly TriggerId HandsUp = new("TownsfolkHandsUp");
    public static readonly TriggerId Doze = new("TownsfolkDoze");

    private static readonly Arm AtEase = new(0.18f, -0.93f, 0.06f) { Roll = 20f };

    /// <summary>Both hands on the head, which is shaken.</summary>
    private static KeyframeClip HeadInHands => new("HeadInHands", 2.6f)
    {
        Overlap = 0.06f,
        Keys =
        [
            new(0f) { Arms = AtEase },
            new(0.5f)
            {
                Hips = new(0f, -0.05f, 0f), Waist = new(14f, 0f, 0f), Look = new(18f, -20f, 0f),
                Arms = new(-0.04f, 0.40f, 0.22f) { Elbow = new(1f, -0.2f, 0.4f), Grip = 0.2f },
            },
            new(0.95f) { Waist = new(16f, 10f, 0f), Look = new(20f, 20f, 0f) },
            new(1.4f) { Waist = new(16f, -10f, 0f), Look = new(20f, -20f, 0f) },
            new(1.9f) { Waist = new(-10f, 0f, 0f), Look = new(-24f, 0f, 0f), Arms = new(0.50f, -0.20f, 0.50f) { Grip = 0f, Roll = 80f } },
            new(2.6f) { Hips = new(0f, 0f, 0f), Waist = new(0f, 0f, 0f), Look = new(0f, 0f, 0f), Arms = AtEase },
        ],
    };

    private static KeyframeClip Surrender => new("Surrender", 1.6f)
    {
        Loops = true,
        Overlap = 0.05f,
        Keys =
        [
            new(0f)
            {
                Hips = new(0f, -0.10f, -0.03f), Waist = new(-4f, 6f, 0f), Look = new(4f, 30f, 0f), Legs = Leg.Planted(0.02f, 0f),
                Arms = new(0.34f, 0.56f, 0.14f) { Elbow = new(1f, -0.6f, 0f), Grip = 0f, Roll = 60f, Shrug = 0.7f },
            },
            new(0.8f) { Hips = new(0f, -0.13f, -0.03f), Waist = new(-2f, -6f, 0f), Look = new(6f, -30f, 0f) },
        ],
    };

    /// <summary>Asleep on his feet: he leans farther and farther, and catches himself.</summary>
    private static KeyframeClip Nodding => new("Nodding", 3.8f)
    {
        Loops = true,
        Overlap = 0.1f,
        Keys =
        [
            new(0f)
            {
                Hips = new(0f, -0.04f, 0f), Waist = new(8f, 0f, 0f), Look = new(26f, 0f, 6f), Legs = Leg.Planted(0.06f, 0f),
                Arms = new(0.14f, -0.94f, 0.14f) { Grip = 0.2f },
            },
            new(2.7f)
            {
                Hips = new(0.05f, -0.08f, 0.06f), Pelvis = new(6f, 0f, 4f), Waist = new(30f, 0f, 12f), Look = new(48f, 0f, 16f),
                Arms = new(0.1f, -0.9f, 0.34f) { Grip = 0f },
            },
            new(2.95f) { Hips = new(0f, -0.01f, -0.04f), Pelvis = default, Waist = new(-6f, 0f, 0f), Look = new(-10f, 0f, 0f) },
            new(3.3f) { Waist = new(0f, 0f, 0f), Look = new(6f, 0f, 0f), Arms = new(0.16f, -0.94f, 0.1f) },
        ],
    };

    public static AnimationSet CreateSet(CommonAnimations common) => new AnimationSet("Townsfolk", common.Set)
        .On(Search, common.Clips[IdleClips.LookOut])
        .On(Despair, common.Clips[HeadInHands])
        .On(HandsUp, common.Clips[Surrender])
        .On(Doze, new AnimatorAction(common.Clips[Nodding])
        {
            FadeIn = 0.4f,
            FadeOut = 0.2f,
            While = static animator => animator.GetBool(UnitAnimatorUtility.IsRelaxed),
        });
}
