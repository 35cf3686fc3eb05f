using System.Collections;

namespace Skyline.TestSupport.Autopilot;

/// <summary>Fights while living enemies are near.</summary>
internal sealed class FightTask(GameDriver game, GamepadBot bot, float within) : IAutopilotTask
{
    public bool IsDue => game.HasControl && bot.FindEnemy(within) is not null;

    public IEnumerator Play() => bot.Fight();
}
