using Skyline.Ai.Tokens;
using Skyline.Metagame.Core.Configuration.Enemies;

namespace Skyline.Ai.Groups;

/// <inheritdoc cref="IBotGroupFactory"/>
public sealed class BotGroupFactory(ITokenTransferConfiguration transferConfiguration) : IBotGroupFactory
{
    public IBotGroup Create(IBotGroupConfig config, IAttackTokenPool tokenPool) =>
        new BotGroup(config, tokenPool, new TokenTransferSubsystem(transferConfiguration));
}
