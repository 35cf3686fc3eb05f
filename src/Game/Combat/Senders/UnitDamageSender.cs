using Skyline.Combat.Damage;
using Skyline.Units;

namespace Skyline.Combat.Senders;

/// <summary>An attacker's damage sender chain.</summary>
public sealed class UnitDamageSender
{
    private IDamageSender? _sender;

    public IReadOnlyList<string> SenderNames
    {
        get
        {
            var names = new List<string>();
            for (var sender = _sender; sender is not null; sender = sender.Next)
            {
                names.Add(sender.Name);
            }

            return names;
        }
    }

    public void AddSender(IDamageSender nextReceiver)
    {
        if (_sender is null)
        {
            _sender = nextReceiver;
        }
        else
        {
            _sender.Last.SetNextSender(nextReceiver);
        }
    }

    public void SendDamage(DamageObject receivedDamage, IReadOnlyList<IUnit>? handlers) =>
        _sender?.SendDamage(new DamageSenderArguments(receivedDamage, handlers));
}
