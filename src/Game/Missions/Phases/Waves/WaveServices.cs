using Skyline.Ai;
using Skyline.Ai.Brains;
using Skyline.Engine.Core.Signals;
using Skyline.Metagame.Features.Metrics;
using Skyline.Skills.Graph;
using Skyline.Units.Creation;
using Skyline.Units.Player;

namespace Skyline.Missions.Phases.Waves;

/// <summary>The services that every wave phase needs.</summary>
public sealed record WaveServices(
    IPlayerProvider PlayerProvider,
    IUnitFactory UnitFactory,
    IBotsBrainFactory BrainFactory,
    IBotsBrainProvider BrainProvider,
    IBotTargetsStorage TargetsStorage,
    SignalBus SignalBus,
    IGameMetricWriter MetricWriter,
    ISpawnPointsProvider SpawnPoints,
    IBotsBrainConfigStorage BrainConfigStorage,
    ISkillContextPool SkillContextPool);
