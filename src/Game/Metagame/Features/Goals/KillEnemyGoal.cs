using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Metrics;

namespace Skyline.Metagame.Features.Goals;

/// <summary>Defeat enemies, wherever they are.</summary>
public sealed class KillEnemyGoal(int goalTarget, GoalState state) : SimpleGoal<KillEnemyMetric>(goalTarget, state);
