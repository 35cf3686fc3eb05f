using Skyline.Ai.Tokens;

namespace Skyline.Ai.Groups;

/// <summary>Creates bot groups over a manager's token pool.</summary>
public interface IBotGroupFactory
{
    IBotGroup Create(IBotGroupConfig config, IAttackTokenPool tokenPool);
}
