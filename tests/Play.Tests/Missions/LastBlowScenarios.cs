using Skyline.Ai;
using Skyline.Combat.Damage;
using Skyline.Engine.Core;
using Skyline.Missions.Phases;
using Skyline.TestSupport;
using Skyline.Ui.Dialogue.Conversations;
using Skyline.Ui.Hud.Respawn;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Play.Tests.Missions;

/// <summary>A hero who falls together with the last enemy.</summary>
[Trait("Length", "Long")]
public sealed class LastBlowScenarios
{
    private readonly MissionRun _run = new();

    private GameDriver Game => _run.Game;

    private IReadOnlyList<IUnit> Enemies => Game.Service<IActiveEnemyProvider>().AliveEnemies;

    private bool IsScenePlaying => Game.Hero.State.IsCinematicPlaying || Runtime.Current.Scenes.Find<ConversationScreenView>() is not null;

    /// <summary>A talk, a cutscene and a fade to one. A blow out of a swing may land before the mission's opening cutscene.</summary>
    [Theory]
    [InlineData("OtherBusiness")]
    [InlineData("HeavyGoods")]
    [InlineData("SideEffects")]
    public void What_follows_the_fight_waits_until_he_stands_again(string mission) => _run.Begin(mission)
        .Until("a first blow is over", () => _run.PlayUntil(Game is { HasControl: true, Skill: "" } && Enemies.Any(IsHurt)), within: 90)
        .Until("he falls as the last of them does, and is asked", () =>
        {
            Enemies.ToList().ForEach(Fell);
            if (Enemies.Count == 0 && !Game.IsHeroDead)
            {
                Fell(Game.Hero);
            }

            return Runtime.Current.Scenes.Find<RespawnView>() is not null;
        }, within: 30)
        .Expect("nothing has gone on without him", () => Enemies.Count == 0 && !IsScenePlaying && _run.State == MissionState.InProgress)
        .Do("get him up", static () => Runtime.Current.Scenes.Find<RespawnView>()!.ViewModel.Respawn.Execute())
        .Until("it follows now", () => IsScenePlaying && !Game.IsHeroDead, within: 15)
        .Until("the mission is won", () => _run.PlayUntil(_run.State == MissionState.CompleteWithSuccess), within: 60)
        .Run();

    public static bool IsHurt(IUnit unit) => unit.Health.Normalize is > 0f and < 1f;

    /// <summary>A boss goes from stage to stage; whoever else it is falls in spite of his shield.</summary>
    public static void Fell(IUnit unit)
    {
        if (unit.State.Attributes.Has(UnitAttributesUtility.Boss))
        {
            unit.CombatManager.TakeHit(new DamageObject { Data = new DamageData { Damage = 1e6f } });
            return;
        }

        unit.Health.Subtract((int)unit.Health.CurrentHp);
        unit.State.Attributes.TryApply(UnitAttributesUtility.Dying);
        unit.DeathHandler.Death();
    }
}
