namespace Skyline.Ai.Tactics.Configs;

/// <summary>Settings of <see cref="RunAwayMovementTactic"/>.</summary>
public sealed class RunAwayMovementTacticConfig : AbstractBaseTacticConfig;
