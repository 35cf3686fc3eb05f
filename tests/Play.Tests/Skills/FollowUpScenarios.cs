using System.Collections;
using Skyline.Content.Enemies.Thug;
using Skyline.Engine.Input;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Entities;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Grants;
using Skyline.Presentation.Input;
using Skyline.TestSupport;
using static Skyline.Play.Tests.Skills.SkillArena;

namespace Skyline.Play.Tests.Skills;

/// <summary>A bought move takes the place of an earlier one, and of its place in a combo.</summary>
[Trait("Length", "Long")]
public sealed class FollowUpScenarios
{
    private const float Tap = 0.05f;
    private const float Hold = 0.5f;

    private static readonly (string Hero, string[] Skills, PadButton Button, float Seconds, PadButton Next, string Family)[] Combos =
    [
        ("Quillon", ["Quillon_ChainStrike"], PadButton.North, Tap, PadButton.West, SkillFamilies.Attack),
        ("Quillon", ["Quillon_ShockingRain"], PadButton.RightTrigger, Hold, PadButton.West, SkillFamilies.Attack),
        ("Valdric", ["ValdricThrowShield"], PadButton.RightTrigger, Hold, PadButton.North, SkillFamilies.Special),
        ("Valdric", ["ValdricBouncingShield"], PadButton.North, Hold, PadButton.West, SkillFamilies.Attack),
        ("Tolvark", ["TolvarkFourRockets"], PadButton.RightTrigger, Hold, PadButton.West, SkillFamilies.Attack),
        ("Tolvark", ["TolvarkPunchHard", "TolvarkLaser"], PadButton.West, Hold, PadButton.LeftShoulder, SkillFamilies.Gadget),
        ("Velkar", ["ThrowEnemy"], PadButton.North, Hold, PadButton.West, SkillFamilies.Attack),
    ];

    private readonly GameDriver _player = new();

    [Fact]
    public void A_press_during_a_bought_move_is_answered_at_its_end()
    {
        var (arena, lost) = (new SkillArena(_player), new List<string>());
        _player.Begin("Follow-ups").Until("all are pressed", Run(Combos.Select(Play)), within: 200).Run();
        Assert.True(lost.Count == 0, string.Join('\n', lost));

        IEnumerable Play((string Hero, string[] Skills, PadButton Button, float Seconds, PadButton Next, string Family) combo)
        {
            yield return arena.Become(combo.Hero);
            _player.Service<IContentModel>().ApplyContent(
                new Game(_player.Service<IGameStateStorage>().Get()),
                combo.Skills.Select(static skill => new SkillContent(new SkillId(skill), 1)));
            yield return arena.Reset();
            arena.Spawn(ThugDefinition.Blue, ahead: 3f).State.InitHealthLimit(500);
            yield return Seconds(0.2f);
            yield return Push(combo.Button, combo.Seconds);
            var move = _player.Skill;
            yield return Push(combo.Next);
            yield return Until(() => arena.Hero.CombatManager.ActiveSkills.RunningSkill?.Family == combo.Family, 2f);
            if (_player.Skill == move || arena.Hero.CombatManager.ActiveSkills.RunningSkill?.Family != combo.Family)
            {
                lost.Add($"{combo.Hero}'s {combo.Next} after {combo.Skills[0]} ({move})");
            }
        }
    }
}
