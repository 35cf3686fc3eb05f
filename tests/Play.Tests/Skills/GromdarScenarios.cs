using System.Collections;
using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Units;
using Skyline.Units.Attributes;
using static Skyline.Play.Tests.Skills.SkillArena;

namespace Skyline.Play.Tests.Skills;

/// <summary>Gromdar's skills.</summary>
public sealed class GromdarScenarios() : SkillTreeScenarios("Gromdar")
{
    [Fact]
    public void Each_skill_has_its_effect_once_it_is_bought() => Play(
        "Gromdar's skills",
        ("Gromdar_RageRun", Charge), ("Gromdar_JumpStrike", () => HitFan(6f, Push(Attack, Hold))),
        ("Gromdar_ThrowBigStone", () => HitFan(6f, Push(Shoot))), ("Gromdar_HandsClap", () => HitBehind(4f, Push(Special, Hold))),
        ("Gromdar_FeetClapWaveEmitter", () => HitFan(6f, Push(Gadget))), ("Gromdar_FastBlood", Heal),
        ("Gromdar_ExtraRageOnHitting", () => GainFocus(punches: 3)), ("Gromdar_ExtraRageOnTakingDamage", GetHit));

    [Fact]
    public void He_starts_with_a_stone_gravel_and_the_earthquake() =>
        Play("Gromdar's first moves", FirstMoves());

    private IEnumerable FirstMoves()
    {
        var (target, neighbour) = (Thug(ahead: 20f), Thug(ahead: 20.4f, right: 1f));
        yield return Seconds(0.2f);
        yield return Push(Shoot);
        yield return Seconds(1.8f);
        Assert.InRange(Lost(neighbour), 1, Lost(target) - 1);
        Assert.False(Hero.Weapons.IsEquipped);

        yield return Arena.Reset();
        var (ahead, behind) = (Thug(ahead: 4f), Thug(ahead: -5f));
        yield return Seconds(0.2f);
        yield return Push(Special);
        yield return Seconds(1.5f);
        Assert.Equal((true, 0), (UnitUtils.HasAttribute(ahead, UnitAttributesUtility.Stunned), Lost(behind)));

        // Enemies have grown by the time he joins.
        Player.Service<IGameStateStorage>().Get().CampaignProgress.CurrentLevel = 8;
        yield return Arena.Reset();
        yield return FellCrowd();
    }

    private IEnumerable Charge()
    {
        IUnit[] row = [Thug(ahead: 7f, right: 1.2f), Thug(ahead: 14f, right: -1.2f)];
        Runtime.Current.Input.LeftStick = Vector2.UnitY;
        yield return Seconds(0.2f);
        yield return Push(Sprint);
        yield return Seconds(2f);
        Runtime.Current.Input.LeftStick = Vector2.Zero;
        Result = row.Min(Lost);
    }

    private IEnumerable Heal()
    {
        Hero.State.SpendHealth(Hero.State.Health.Value - 10);
        yield return Push(Gadget, Hold);
        yield return GainFocus(punches: 3);
        Result = Hero.State.Health.Value;
    }

    private IEnumerable GetHit()
    {
        Strike(Thug(ahead: 2f));
        yield return Seconds(0.2f);
        Result = Hero.State.AttackPower.Value;
    }
}
