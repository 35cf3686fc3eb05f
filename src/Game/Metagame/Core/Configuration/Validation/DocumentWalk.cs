/*
 * Walks an object graph by reflection from the constructor on, noting missing values, the ids that
 * entries carry and the ids that other members refer to. References are compared with carriers
 * only in FindFaults, after the whole walk, because a reference may come before the entry it
 * names. The walk keeps no record of visited objects, so the document must be free of cycles.
 * FindFaults appends to the shared fault list that it returns, so call it once per instance.
 */
using System.Collections;
using System.Diagnostics.CodeAnalysis;
using System.Reflection;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Validation;

/// <summary>Traverses a configuration document to find missing values, duplicate ids and dangling ids.</summary>
internal sealed class DocumentWalk
{
    private const string IdMember = "Id";

    private readonly NullabilityInfoContext _nullability = new();
    private readonly Dictionary<Type, Member[]> _members = [];
    private readonly Dictionary<Type, HashSet<string>> _carried = [];
    private readonly HashSet<(Type Owner, string Id)> _owners = [];
    private readonly List<(string Path, Type Kind, string Id)> _references = [];
    private readonly List<string> _faults = [];

    public DocumentWalk(object document) => VisitMembers(document, "");

    private readonly record struct Member(PropertyInfo Property, bool IsNeeded);

    /// <summary>Every id that the document mentions, with its place and its class.</summary>
    public IReadOnlyList<(string Path, Type Kind, string Id)> References => _references;

    public IReadOnlyList<string> FindFaults()
    {
        foreach (var (path, kind, id) in _references)
        {
            // A kind that no entry or list defines is skipped, since its ids, such as those of
            // assets, can't be resolved within the document.
            if (_carried.TryGetValue(kind, out var known) && !known.Contains(id))
            {
                // Cuts the last two characters off the class name, so CharacterId is reported as
                // Character.
                _faults.Add($"{path} names no {kind.Name[..^IdMember.Length]}: '{id}'");
            }
        }

        return _faults;
    }

    /// <summary>
    /// An id object with null or empty text counts as missing, just as null does.
    /// </summary>
    private static bool IsMissing([NotNullWhen(false)] object? value) =>
        value is null || (value is EntityId<string?> && string.IsNullOrEmpty(value.ToString()));

    private static Type EntryTypeOf(IEnumerable list) =>
        list.GetType().GetInterfaces()
            .First(contract => contract.IsGenericType && contract.GetGenericTypeDefinition() == typeof(IEnumerable<>))
            .GenericTypeArguments[0];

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
                // An object's own Id is recorded as a definition, not as a reference to something
                // else; a member such as DistrictId goes to Visit instead.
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
            // Must precede the IEnumerable case, because a string is a sequence of characters; the
            // inside of a struct is not walked.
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
        // An empty list still defines its id type, so every reference to that type is dangling.
        if (EntryTypeOf(list).GetProperty(IdMember) is { } entryId)
        {
            CarriedOf(entryId.PropertyType);
        }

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
        CarriedOf(id.GetType()).Add(text);
        // Uniqueness holds per class of owner, so two classes that share an id type may both carry
        // the same text.
        if (!_owners.Add((owner, text)))
        {
            _faults.Add($"{path} is there twice");
        }
    }

    private HashSet<string> CarriedOf(Type kind)
    {
        if (!_carried.TryGetValue(kind, out var carried))
        {
            _carried.Add(kind, carried = []);
        }

        return carried;
    }

    private Member[] MembersOf(Type type)
    {
        if (!_members.TryGetValue(type, out var members))
        {
            // A private setter counts too, so a content's CharacterId is walked, while computed
            // properties are left out; a non-nullable declaration makes the value needed.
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
