using System.Collections;

namespace Skyline.TestSupport.Autopilot;

/// <summary>Takes the free option of the respawn popup.</summary>
internal sealed class RespawnTask(GameDriver game, GamepadBot bot) : IAutopilotTask
{
    public bool IsDue => game.IsHeroDead;

    public IEnumerator Play() => bot.Respawn();
}
