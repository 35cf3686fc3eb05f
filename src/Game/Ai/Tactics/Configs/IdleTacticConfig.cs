namespace Skyline.Ai.Tactics.Configs;

/// <summary>Settings of <see cref="IdleTactic"/>.</summary>
public sealed class IdleTacticConfig : AbstractBaseTacticConfig;
