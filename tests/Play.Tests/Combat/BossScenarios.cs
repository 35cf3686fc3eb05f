using System.Collections;
using System.Numerics;
using Skyline.Content.City;
using Skyline.Content.Enemies.Bosses.Shared;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Desktop;
using Skyline.Engine.Input;
using Skyline.Engine.Scenarios;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Entities;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Grants;
using Skyline.Missions.Phases;
using Skyline.Play.Tests.Skills;
using Skyline.Skills.Combat.Throws;
using Skyline.Skills.Combat.Webs;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Play.Tests.Combat;

/// <summary>Each boss at the strength of his mission against Velkar with his starting skills, played with a gamepad.</summary>
[Trait("Length", "Long")]
public sealed class BossScenarios(ITestOutputHelper output)
{
    private const float RoofHeight = 15f;

    private readonly GameDriver _game = new();
    private IUnit _boss = null!;

    public static TheoryData<string, int> Bosses => new()
    {
        { "BossGang", 6 }, { "BossBiggy", 11 }, { "BossMorgen", 19 }, { "BossBastorn", 25 }, { "BossSirrowe", 27 }, { "BossDravmor", 31 },
    };

    /// <summary>How far the hero's skin is from its own colours.</summary>
    private float Stain => 1f - _game.Hero.Animator.SelectedSkin!.Values.GetColor("_MainColor", Color.White).G;

    [Theory]
    [MemberData(nameof(Bosses))]
    public void He_loses_to_a_player_who_reads_his_tells(string boss, int level)
    {
        Play(boss, level, static bot => bot.Fight());

        Assert.Equal((0f, 2), (_boss.Health.Normalize, _boss.State.HealthStage));
    }

    [Theory]
    [MemberData(nameof(Bosses))]
    public void He_beats_a_player_who_only_strikes(string boss, int level)
    {
        Play(boss, level, static bot => bot.OnlyStrike());

        Assert.True(_boss.Health.Normalize > 0f);
    }

    [Theory]
    [InlineData("BossBiggy", 11, PadButton.RightTrigger, "Quillon", "Quillon_ExtraShockTime", "Quillon_FastRecharge")]
    [InlineData("BossGang", 6, PadButton.West, "Gromdar")]
    [InlineData("BossBiggy", 11, PadButton.West, "Velkar", "VelkarGadgetBrassKnuckles", "Velkar_Gadget_BrassKnuckles_Damage",
        "Velkar_Gadget_BrassKnuckles_Charges", "Velkar_Gadget_BrassKnuckles_Cooldown", "Velkar_Gadget_BrassKnuckles_BannedTechnique")]
    public void Nor_do_shocks_fists_and_knuckles_win_by_one_button(
        string boss, int level, PadButton button, string hero, params string[] purchases)
    {
        Play(boss, level, bot => bot.OnlyStrike(button), hero, purchases);

        Assert.True(_boss.Health.Normalize > 0f);
    }

    [Theory]
    [InlineData("BossBiggy", 11, "AirCombo", PadButton.West)]
    [InlineData("BossSirrowe", 27, "YankDown", PadButton.North)]
    public void Nobody_throws_him_down_out_of_his_own_leap(string boss, int level, string skill, PadButton button)
    {
        var (mash, hasLain) = (SkillArena.Run(SkillArena.Mash(button, 3f)), false);
        EnterAgainst("Velkar", boss, level, new SkillContent(new SkillId(skill), 1))
            .Do("half his health is gone", () => _boss.Health.Normalize = 0.5f)
            .Until("he leaps at the hero", () => _boss.State.Attributes.Has(UnitAttributesUtility.InAir)
                && Vector3.Distance(_boss.Body.Position, _game.Position) < 4f, within: 30)
            .Until("the player has tapped the button at him", () =>
            {
                hasLain |= _boss.State.Attributes.Has(UnitAttributesUtility.Laying);
                return mash();
            }, within: 5)
            .Run();
        Assert.False(hasLain);
    }

    [Fact]
    public void Poison_colours_the_hero_for_a_moment_and_lets_him_walk_out() => Stage.Play(Enter("BossMorgen", level: 19)
        .Until("a flask breaks at his feet", () => Stain > 0f, within: 20)
        .Wait(1.6)
        .Until("he stands coloured where the fog has cleared", () => Stain > 0.3f, within: 2)
        .Screenshot("Poisoned")
        .Do("walk away", static () => GameDriver.Press(Key.S))
        .Until("he has left the pool", () => Runtime.Current.Scenes.FindAll<PoisonField>()
            .All(pool => Vector3.Distance(pool.Object.Position, _game.Position) > Spills.Radius + 0.5f), within: 3)
        .Until("he has his own colours again", () => Stain == 0f, within: 1)
        .Do("stop", static () => GameDriver.Release(Key.S)));

    [Fact]
    public void Poison_also_reaches_who_hovers_but_its_rings_lie_on_the_ground()
    {
        var place = Vector3.Zero;
        Stage.Play(Enter("BossMorgen", level: 19)
            .Do("go up near her", () => place = _boss.Body.Position + new Vector3(0f, 3f, -7f))
            .Until("a flask breaks at him", () => Hover() && Runtime.Current.Scenes.Find<PoisonField>() is not null, within: 20)
            .Expect("its rings lie on the ground", () =>
                Runtime.Current.Scenes.Find<PoisonField>()!.Object.FindDescendant("Rings")!.Position.Y < place.Y - 2.9f)
            .Until("it hurts him", () => Hover() && Stain > 0f, within: 1)
            .Screenshot("Poisoned in the air"));

        bool Hover()
        {
            _game.Hero.Body.Velocity = Vector3.Zero;
            _game.Hero.Body.Transform!.Position = place;
            return true;
        }
    }

    [Theory]
    [InlineData("BossGang", 6)]
    [InlineData("BossDravmor", 31)]
    public void While_he_rallies_he_neither_attacks_nor_walks_on_even_if_a_strike_ends_his_stun(string boss, int level)
    {
        var (hasAttacked, way, place) = (false, 0f, Vector3.Zero);
        Enter(boss, level)
            .Until("he walks", () => _boss is { State.IsMoving: true, CombatManager.ActiveSkills.HasRunningSkill: false }, within: 20)
            .Do("half his health is gone", () => _boss.Health.Normalize = 0.5f)
            .Until("he rallies", () => _boss.State.Attributes.Has(UnitAttributesUtility.Stunned), within: 5)
            .Do("remember his place", () => place = _boss.Body.Position)
            .Wait(0.5)
            .Do("a strand lands", () => _game.Hero.CombatManager.ActiveSkills.AllSkills.OfType<WebStrikeSkill>().First().Use(_boss, null))
            .Until("he has rallied", () =>
            {
                if (!_boss.State.Attributes.Has(UnitAttributesUtility.Invulnerable))
                {
                    return true;
                }

                hasAttacked |= _boss.CombatManager.ActiveSkills.HasRunningSkill;
                way = Vector3.Distance(_boss.Body.Position, place);
                return false;
            }, within: 6)
            .Run();
        Assert.False(hasAttacked);
        Assert.InRange(way, 0f, 0.2f);
    }

    private Scenario Enter(string boss, int level) => _game.Begin(boss).Do("the boss enters", () =>
    {
        var arena = _game.Service<ISpawnPointsProvider>().Get(Places.MeridianPlaza.Arena()).Position;
        _game.Service<IGameStateStorage>().Get().CampaignProgress.CurrentLevel = level;
        _game.Teleport(arena - Maths.Forward * 4f, Maths.Forward);
        _boss = _game.SpawnEnemy(new UnitId(boss), arena + Maths.Forward * 3f, -Maths.Forward, fights: true);
        _game.StartWatch();
    });

    private Scenario EnterAgainst(string hero, string boss, int level, params IContent[] purchases) => Enter(boss, level)
        .Until("the hero takes over", SkillArena.Run(new SkillArena(_game).Become(hero)))
        .Do("he has trained", () => _game.Service<IContentModel>().ApplyContent(
            new Game(_game.Service<IGameStateStorage>().Get()), purchases));

    private void Play(
        string boss, int level, Func<GamepadBot, IEnumerator> style, string hero = "Velkar",
        params IEnumerable<string> purchases)
    {
        var (bot, playing) = (new GamepadBot(_game, new Random(1)), (Coroutine?)null);
        var trained = purchases.Select(static id => id.StartsWith("VelkarGadget", StringComparison.Ordinal)
            ? (IContent)new GadgetContent(new GadgetId(id)) { EquipImmediately = true }
            : new SkillContent(new SkillId(id), 1));
        EnterAgainst(hero, boss, level, [.. trained])
            .Until("one of them is down", () =>
            {
                playing = playing?.State == CoroutineState.Running ? playing : Runtime.Current.Coroutines.Start(style(bot));
                if (_game.Position.Y > RoofHeight && _game.Hero.Body.Velocity == Vector3.Zero)
                {
                    // The bot may run up a house, but doesn't find the way down.
                    _game.Teleport(_boss.Body.Position - Maths.Forward * 6f, Maths.Forward);
                }

                return _game.IsHeroDead || _boss.Health.Normalize <= 0f;
            }, within: 240)
            .Do("report", () => output.WriteLine(
                $"{boss} {_boss.Health.Normalize:P0}, hero {_game.Hero.Health.Normalize:P0}, {_game.Seconds:F0} s"))
            .Run();
    }
}
