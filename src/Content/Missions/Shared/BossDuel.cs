using System.Numerics;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Content.Enemies.Shared;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Flow.Types.Cinematic;
using Skyline.Missions.Phases.Spawning;
using Skyline.Missions.Phases.Waves;

namespace Skyline.Content.Missions.Shared;

/// <summary>A fight against a boss who is introduced by one cutscene and seen off by another.</summary>
internal static class BossDuel
{
    /// <summary>Bosses leap and charge far.</summary>
    private const float TrafficDistance = 42f;

    /// <summary>The player sets out this far before the boss: he keeps his view through what is said, and then has the boss ahead.</summary>
    private const float StartDistance = 4f;

    /// <param name="heading">From where the opening leaves the hero to the boss.</param>
    public static TimelineCinematicFightMissionConfig Between(
        MissionLayout layout, float heading, CutsceneDefinition opening, UnitId boss, CutsceneDefinition closing, params WaveConfig[] help)
    {
        layout.StartPlayerBefore(StartDistance, heading);
        return new TimelineCinematicFightMissionConfig
        {
            IsBoss = true,
            CarMovementBlockAreaRadius = TrafficDistance,
            CutsceneHero = Role.Lead,
            ShowHideScreen = true,
            CutscenePhase = opening.Phase,

            // His helpers strike by turns.
            BotsBrainConfig = EnemyBrains.Brain(melee: 1, range: 1, cooldown: 3f),
            Waves = [MissionLayout.FirstWave(layout.Squad(SpawnVariantType.Single, Vector3.Zero, heading: 180f, (1, boss))), .. help],
            ShowFadeScreenBeforeCompleteCutscene = true,
            CutsceneAfterFightPhase = closing.Phase,
        };
    }
}
