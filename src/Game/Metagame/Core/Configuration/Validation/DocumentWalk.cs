using System.Collections;
using System.Diagnostics.CodeAnalysis;
using System.Reflection;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Validation;

/// <summary>Walks a whole document and finds missing values, doubled ids, and ids that nothing in the document carries.</summary>
internal sealed class DocumentWalk(object document)
{
    private const string IdMember = "Id";

    private readonly NullabilityInfoContext _nullability = new();
    private readonly Dictionary<Type, Member[]> _members = [];
    private readonly Dictionary<Type, HashSet<string>> _carried = [];
    private readonly HashSet<(Type Owner, string Id)> _owners = [];
    private readonly List<(string Path, Type Kind, string Id)> _references = [];
    private readonly List<string> _faults = [];

    private readonly record struct Member(PropertyInfo Property, bool IsNeeded);

    public IReadOnlyList<string> FindFaults()
    {
        VisitMembers(document, "");
        foreach (var (path, kind, id) in _references)
        {
            if (_carried.TryGetValue(kind, out var known) && !known.Contains(id))
            {
                _faults.Add($"{path} names no {kind.Name[..^IdMember.Length]}: '{id}'");
            }
        }

        return _faults;
    }

    private static bool IsMissing([NotNullWhen(false)] object? value) =>
        value is null || (value is EntityId<string?> && string.IsNullOrEmpty(value.ToString()));

    private static string NameOf(object entry, int index) =>
        entry.GetType().GetProperty(IdMember)?.GetValue(entry)?.ToString() ?? $"{index}";

    private void VisitMembers(object owner, string path)
    {
        foreach (var (property, isNeeded) in MembersOf(owner.GetType()))
        {
            var value = property.GetValue(owner);
            var memberPath = path.Length == 0 ? property.Name : $"{path}.{property.Name}";
            if (IsMissing(value))
            {
                if (isNeeded)
                {
                    _faults.Add($"{memberPath} is missing");
                }
            }
            else if (property.Name == IdMember)
            {
                AddCarrier(owner.GetType(), value, memberPath);
            }
            else
            {
                Visit(value, memberPath);
            }
        }
    }

    private void Visit(object value, string path)
    {
        switch (value)
        {
            case EntityId<string?> id:
                _references.Add((path, id.GetType(), id.ToString()));
                break;
            case string or ValueType:
                break;
            case IEnumerable list:
                VisitEntries(list, path);
                break;
            default:
                VisitMembers(value, path);
                break;
        }
    }

    private void VisitEntries(IEnumerable list, string path)
    {
        var index = 0;
        foreach (var entry in list)
        {
            if (entry is null)
            {
                _faults.Add($"{path}[{index}] is missing");
            }
            else
            {
                Visit(entry, $"{path}[{NameOf(entry, index)}]");
            }

            index++;
        }
    }

    private void AddCarrier(Type owner, object id, string path)
    {
        var text = id.ToString()!;
        if (!_carried.TryGetValue(id.GetType(), out var known))
        {
            _carried.Add(id.GetType(), known = []);
        }

        known.Add(text);
        if (!_owners.Add((owner, text)))
        {
            _faults.Add($"{path} is there twice");
        }
    }

    private Member[] MembersOf(Type type)
    {
        if (!_members.TryGetValue(type, out var members))
        {
            members =
            [
                .. type.GetProperties(BindingFlags.Instance | BindingFlags.Public)
                    .Where(property => property.SetMethod is not null && property.GetIndexParameters().Length == 0)
                    .Select(property => new Member(property, _nullability.Create(property).ReadState == NullabilityState.NotNull)),
            ];
            _members.Add(type, members);
        }

        return members;
    }
}
