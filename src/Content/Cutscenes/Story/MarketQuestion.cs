using Skyline.Content.City;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Missions.Phases;

namespace Skyline.Content.Cutscenes.Story;

/// <summary>The hero asks for Dravmor at a stall where everybody pays him.</summary>
internal sealed class MarketQuestion : CutsceneDefinition
{
    internal override SpawnPointId Place => Places.LanternMarket.Arena();

    internal override float? Ending => 12.9f;

    internal override void Direct(ShotList scene)
    {
        var hero = scene.Hero(new(0f, 0f, 0.6f), heading: 20f);
        var cook = scene.Extra(Role.Cook, new(0.8f, 0f, 2.7f), 200f);

        scene.Shot(2.4f, hero.Medium(30f));
        hero.Say("ask", ActingClips.Talk);

        scene.Shot(3.6f, hero.Over(cook));
        hero.Rest();
        cook.Say("pays", ActingClips.Shrug);

        scene.Shot(1.6f, hero.CloseUp(25f));
        hero.Say("why");

        scene.Shot(2.8f, cook.Medium(-25f));
        cook.Say("asking", ActingClips.Confide);

        // The view turns to the way he came, where the dragon's head hangs over the square.
        scene.Shot(2.5f, new(new(4.6f, 1.4f, -1.6f), new(0f, 1.4f, 1.6f), 44f), to: new(new(6f, 1.5f, -2.2f), new(-3f, 3.6f, 1f), 56f));
        hero.Face(new(-17f, 0f, 0f), at: 0.3f);
    }
}
