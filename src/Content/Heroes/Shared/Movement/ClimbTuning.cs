using System.Numerics;
using Skyline.Content.Characters.Clips;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Movement.States.Climbing;
using Skyline.Skills.Traversal.Climbing;
using Skyline.Units.Bodies;

namespace Skyline.Content.Heroes.Shared.Movement;

/// <summary>Crawling over walls, matched to the shared climbing clips.</summary>
public static class ClimbTuning
{
    public static BeginClimbMoveStateSettings Begin() =>
        new() { BeginClimbSkill = new BeginClimbSkillModel { Key = "BeginClimb", TransitionDuration = 0.25f } };

    public static ClimbMoveStateSettings Create() => new()
    {
        AttachEvents = Events("attach"),
        FreeEvents = Events("free"),
        AttachDuration = 0.1f,
        FreeDuration = 0.1f,
        MaxClimbEdgeHeight = 0.4f,
        ClimbOnRoofSkill = new ClimbOnRoofSkillModel
        {
            Key = "ClimbOnRoof",
            ClimbTrigger = Triggers.ClimbOver,
            CharacterControllerConfig = new CharacterControllerConfig { Center = Maths.Up * 0.9f, Radius = 0.35f, Height = 1.8f },
            TransitionDuration = 0.4f,
            HandsSideOffset = 0.25f,
            HandsForwardOffset = 0.2f,
            BodyOffset = new Vector3(0f, 0f, -0.7f),
        },
        ClimbOnSurfaceSkill = new ClimbOnSurfaceSkillModel
        {
            Key = "ClimbOnSurface", TransitionDuration = 0.4f, AttachDuration = 0.1f, FreeDuration = 0.1f,
        },
    };

    private static Dictionary<Limb, string> Events(string prefix) =>
        Enum.GetValues<Limb>().ToDictionary(static limb => limb, limb => prefix + limb);
}
