/*
 * Lets an enemy take part in the sharing of attack tokens: it tells whether the enemy may get one,
 * holds at most one and decides when to give it up. TryReceiveToken stamps the token and stores
 * it. TryTakeBackToken and ForceTakeBackToken hand it to the caller, while TryReturnToken and
 * ForceReturnToken pass it to the brain.
 */
using Skyline.Ai.Brains;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Reactive;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Ai.Tokens;

/// <inheritdoc cref="IBot"/>
public sealed class Bot(IBotsBrainProvider brainProvider, EnemyController enemy) : IBot
{
    public const string MeleeGroupId = "Melee";

    private readonly ReactiveProperty<bool> _hasToken = new();

    public IReadOnlyReactiveProperty<bool> HasToken => _hasToken;

    public BotGroupId GroupId => enemy.BotGroupId;

    public IAttackToken? Token
    {
        get;
        private set
        {
            // Stored before HasToken changes, so a subscriber that reads Token finds the new
            // value.
            field = value;
            _hasToken.Value = value is not null;
        }
    }

    public bool AvailableForTokenTransfer => Token is not null && !HasRunningSkill;

    public bool IsThreatening => Unit.State.Threat > 0f;

    /// <summary>
    /// Zero until AllowedToAttackTime is reached; at game time 50 with an allowed time of 42 it is
    /// 8. Data must be set by then.
    /// </summary>
    public float WaitingTime => MathF.Max((float)(Runtime.Current.Clock.GameTime - enemy.Data!.AllowedToAttackTime), 0f);

    private bool IsMeleeBot => (string)GroupId == MeleeGroupId;

    private IUnit Unit => enemy.Unit;

    private IBotsBrain Brain => brainProvider.Get(enemy.BotsBrainId!);

    private IUnit? Target => enemy.Data?.Target;

    private bool HasTargetInRange => Target is not null;

    private bool UnitReady => Unit.CanUseSkill && enemy.ReadyToAttack && enemy.EnableAI;

    private bool HasRunningSkill => Unit.CombatManager.ActiveSkills.HasRunningSkill;

    /// <summary>
    /// A bot with a target fails this only if it cannot use a skill and has TakingDamage, while no
    /// skill runs and IgnoreTokenReturnOnHit is absent. Being hit alone does not cost it the token.
    /// </summary>
    private bool CanStillAttack =>
        HasRunningSkill
        || UnitUtils.HasAttribute(Unit, UnitAttributesUtility.IgnoreTokenReturnOnHit)
        || (HasTargetInRange && (Unit.CanUseSkill || !UnitUtils.HasAttribute(Unit, UnitAttributesUtility.TakingDamage)));

    public bool IsAvailableForToken(IUnit target) =>
        Target == target && Token is null && Unit.CanUseSkill && enemy.ReadyToAttack && CanAttackTargetInCurrentState(target);

    public float GetAttackScore(IUnit? target) =>
        target is not null && enemy.Data is { } data ? data.TargetsAttackScore.GetValueOrDefault(target) : 0f;

    public IAttackToken? TryTakeBackToken(TokenManagerId? managerId)
    {
        if (Token is null || (managerId is not null && managerId != Token.ManagerId))
        {
            return null;
        }

        // A Used or Interrupted token is given up at once. A Ready one goes only when the bot can
        // no longer attack, and is marked Interrupted first so that it does not pass for an
        // unspent one.
        if (Token.Status == AttackTokenStatus.Ready)
        {
            if (CanStillAttack)
            {
                return null;
            }

            Token.Interrupt();
        }

        return ForceTakeBackToken();
    }

    public IAttackToken? ForceTakeBackToken()
    {
        var token = Token;
        Token = null;
        return token;
    }

    public bool TryReturnToken()
    {
        if (TryTakeBackToken(null) is not { } token)
        {
            return false;
        }

        Brain.ReturnToken(token);
        return true;
    }

    public void ForceReturnToken()
    {
        if (Token is not null)
        {
            Brain.ReturnToken(Token);
            Token = null;
        }
    }

    public bool TryReceiveToken(IAttackToken token)
    {
        if (Token is not null || !UnitReady)
        {
            return false;
        }

        token.Target = Target;
        // BotTokensManager.TryReturnToken finds the group by this id, so it must be set before the
        // token can come back.
        token.GroupId = GroupId;
        Token = token;
        return true;
    }

    /// <summary>
    /// Only melee bots need the target on the ground.
    /// </summary>
    private bool CanAttackTargetInCurrentState(IUnit target) => !IsMeleeBot || target.State.IsOnGround;
}
