using Skyline.Ui.Hud;

namespace Skyline.App.Settings;

/// <summary>The looks of all kinds of health bars.</summary>
public sealed record HealthBarSettings(
    HealthBarConfiguration Player, HealthBarConfiguration Enemy, HealthBarConfiguration EnemyShield, HealthBarConfiguration Car);
