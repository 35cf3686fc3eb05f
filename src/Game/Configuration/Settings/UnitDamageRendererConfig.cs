using Skyline.Combat.Life;

namespace Skyline.Configuration.Settings;

/// <summary>The share of lost health at which a visual damage stage begins.</summary>
public sealed record UnitDamageRendererConfig(float DamagePercent, UnitDamageStage DamageStage);
