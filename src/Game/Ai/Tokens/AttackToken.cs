/*
 * Records what became of one permission to attack and when it may be given out again. Use and
 * Interrupt only set the status; StartCooldown makes the token Ready at once, yet IsAvailable
 * stays false until the time has passed.
 */
using Skyline.Engine.Core;
using Skyline.Units;

namespace Skyline.Ai.Tokens;

/// <inheritdoc cref="IAttackToken"/>
public sealed class AttackToken(TokenManagerId managerId) : IAttackToken
{
    private double _nextAvailableTime;

    public BotGroupId? GroupId { get; set; }

    public TokenManagerId ManagerId { get; } = managerId;

    public bool IsAvailable => _nextAvailableTime <= Runtime.Current.Clock.GameTime && Status == AttackTokenStatus.Ready;

    public AttackTokenStatus Status { get; set; }

    public IUnit? Target { get; set; }

    public void StartCooldown(float duration)
    {
        // At game time 100, a duration of 2.5 blocks the token until 102.5.
        _nextAvailableTime = Runtime.Current.Clock.GameTime + duration;
        Status = AttackTokenStatus.Ready;
    }

    public void Use() => Status = AttackTokenStatus.Used;

    public void Interrupt() => Status = AttackTokenStatus.Interrupted;
}
