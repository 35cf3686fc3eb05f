using Skyline.Units;

namespace Skyline.Ai.Tokens;

/// <summary>Permission to attack a target.</summary>
public interface IAttackToken
{
    /// <summary>The group of the bot that received the token last.</summary>
    BotGroupId? GroupId { get; set; }

    TokenManagerId ManagerId { get; }

    /// <summary>Ready and not cooling down.</summary>
    bool IsAvailable { get; }

    AttackTokenStatus Status { get; set; }

    /// <summary>The holder's target at the time it received the token.</summary>
    IUnit? Target { get; set; }

    void StartCooldown(float duration);

    void Use();

    void Interrupt();
}
