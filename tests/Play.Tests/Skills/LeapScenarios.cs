using System.Collections;
using Skyline.Content.Enemies.Thug;
using Skyline.Engine.Input;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Entities;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Grants;
using Skyline.Skills.Combat.Rushes;
using Skyline.Skills.Combat.Webs;
using Skyline.TestSupport;
using Skyline.Units.Attributes;
using static Skyline.Play.Tests.Skills.SkillArena;

namespace Skyline.Play.Tests.Skills;

/// <summary>Aimed shots miss whoever is in the air, so a leap at somebody close by must stay near the ground.</summary>
public sealed class LeapScenarios
{
    private static readonly (string Hero, string Skill, string Move, PadButton Button, float Seconds)[] Leaps =
    [
        ("Gromdar", "Gromdar_JumpStrike", nameof(JumpAndHitSkill), PadButton.West, 1.5f),
        ("Quillon", "Quillon_ChainStrike", nameof(ChainStrikesSkill), PadButton.North, 0.05f),
        ("Velkar", "WebStrike", nameof(WebStrikeSkill), PadButton.North, 0.05f),
        ("Ylvra", "YlvraWebStrike", nameof(WebStrikeSkill), PadButton.North, 0.05f),
    ];

    private readonly GameDriver _player = new();

    [Fact]
    public void A_leap_at_somebody_close_by_is_no_dodge()
    {
        var arena = new SkillArena(_player);
        _player.Begin("Leaps").Until("all have leapt", Run(Leaps.Select(Play)), within: 120).Run();

        IEnumerable Play((string Hero, string Skill, string Move, PadButton Button, float Seconds) leap)
        {
            yield return arena.Become(leap.Hero);
            _player.Service<IContentModel>().ApplyContent(
                new Game(_player.Service<IGameStateStorage>().Get()), [new SkillContent(new SkillId(leap.Skill), 1)]);
            yield return arena.Reset();
            arena.Spawn(ThugDefinition.Blue, ahead: 3f).State.InitHealthLimit(500);
            yield return Seconds(0.2f);
            var (isPressed, leaping, airborne) = (Run(Enumerable.Range(0, 3).Select(_ => Push(leap.Button, leap.Seconds))), 0, 0);
            yield return Until(
                () =>
                {
                    leaping += _player.Skill == leap.Move ? 1 : 0;
                    airborne += arena.Hero.State.Attributes.Has(UnitAttributesUtility.InAir) ? 1 : 0;
                    return isPressed() && _player.Skill == "";
                },
                seconds: 8f);
            Assert.True(leaping > 10 && airborne < 3, $"{leap.Hero} leaps for {leaping} frames and is in the air for {airborne}.");
        }
    }
}
