using System.Collections;

namespace Skyline.TestSupport.Autopilot;

/// <summary>Fights while living enemies are near.</summary>
internal sealed class FightTask(GameDriver game, GamepadBot bot) : IAutopilotTask
{
    private const float Near = 35f;

    public bool IsDue => game.HasControl && bot.FindEnemy(Near) is not null;

    public IEnumerator Play() => bot.Fight();
}
