using Skyline.Combat.Life;

namespace Skyline.App.Settings;

/// <summary>From how much lost health on a unit looks so battered.</summary>
public sealed record UnitDamageRendererConfig(float DamagePercent, UnitDamageStage DamageStage);
