using Skyline.Ai;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Localization;
using Skyline.Missions.Flow.Encounters;
using Skyline.Units;
using Skyline.Units.Player;

namespace Skyline.Content.Ui.Hud.Battle;

/// <summary>Words what is left when everybody has fallen: another try at a mission, but not at a street crime.</summary>
internal sealed class RestartWording : Component
{
    private IHeroesSquadService _squad = null!;
    private IPlayerProvider _player = null!;
    private IActiveEnemyProvider _enemies = null!;
    private IEncounterMissionInfoProvider _encounters = null!;

    public required LocalizedCanvasTextController Text { get; init; }

    /// <summary>The label of the button.</summary>
    public required LocalizedCanvasTextController Answer { get; init; }

    [Inject]
    public void Construct(
        IHeroesSquadService squad, IPlayerProvider player, IActiveEnemyProvider enemies, IEncounterMissionInfoProvider encounters)
    {
        _squad = squad;
        _player = player;
        _enemies = enemies;
        _encounters = encounters;
    }

    protected override void OnEnabled()
    {
        var isCrime = HasFallenInCrime();
        Answer.SetKey(isCrime ? "respawn.Continue" : "respawn.Restart");
        Text.SetKey(
            isCrime ? "respawn.Restart.crime" : _squad.Members.Count() == 1 ? "respawn.Restart.alone" : "respawn.Restart.text");
    }

    /// <summary>Takes whoever stands nearest for the one who felled him, as a crime may go on beside a mission's fight.</summary>
    private bool HasFallenInCrime() => _encounters.CurrentMissionInfo is { } crime
        && _enemies.ActiveEnemy.MinBy(enemy => UnitUtils.DistanceBetweenCenters(enemy.Unit, _player.Player!))?.EnemyGroup
            == (EnemyGroupId)crime.MissionEnvironmentId;
}
